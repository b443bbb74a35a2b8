/*
 * Holds the user's role, organisation, workflow role and current task, and keeps the first three
 * consistent with the profile. A fetched profile sets all three at once; later actions change the
 * organisation or the workflow role. Both paths go through the functions of `chooseContext`, so a
 * requested value may be replaced by a permitted one. Changes that should outlast the visit are
 * paired with a write to `appContextStorage`.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import type { RawReference } from '@/fhir';
import {
  appShellActionTypes,
  type shellActions,
  type UserProfile,
  type WorkflowRole,
} from '../appState';
import { type Reduced, withCommands } from '../store';
import {
  SET_ORGANIZATION,
  SET_TASK,
  SET_WORKFLOW_ROLE,
  type setOrganization,
  type setTask,
  type setWorkflowRole,
} from './appContextActions';
import { appContextStorage } from './appContextStorage';
import { chooseOrganization, chooseWorkflowRole, pickContextRole } from './chooseContext';

type AppContext = {
  role?: string;
  organization?: RawReference;
  workflowRole?: WorkflowRole;
  /**
   * First entry of the profile's `profiles`, undefined if there is none.
   */
  firstProfile?: unknown;
  /** The task id most recently found in a URL. */
  taskId?: string;
};

/** In which role, and for which organisation, the signed-in user acts. */
type AppContextState = MapOf<AppContext>;

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: module augmentation
  interface RootSlices {
    appContext: AppContextState;
  }
}

type AppContextEvent = ReturnType<
  | typeof shellActions.profileFetched
  | typeof setOrganization
  | typeof setTask
  | typeof setWorkflowRole
>;

/**
 * Applies until the first profile arrives and replaces both values.
 */
const initialContext: AppContext = { role: 'staff', workflowRole: { display: '' } };

export function appContextReducer(
  slice: AppContextState = ImmutableMap(initialContext),
  event: AppContextEvent,
): Reduced<AppContextState> {
  switch (event.type) {
    case appShellActionTypes.profileFetched:
      return withProfile(slice, event.profile);
    case SET_TASK:
      return slice.set('taskId', event.taskId);
    case SET_ORGANIZATION: {
      const { organization, profile } = event;
      // The present workflow role stays if the user also has it at the new organisation; otherwise
      // that organisation's default replaces it. This role is not written to storage.
      const workflowRole = chooseWorkflowRole(profile, organization, slice.get('workflowRole'));
      // The write is handed over as a function instead of being run here, which keeps the state
      // calculation free of side effects.
      return withCommands(
        slice.set('organization', organization).set('workflowRole', workflowRole),
        () => appContextStorage.setContextOrg(organization),
      );
    }
    case SET_WORKFLOW_ROLE: {
      // The requested role is only a wish. State and storage both get the role that was chosen,
      // and if that is undefined, the stored entry is removed.
      const chosen = chooseWorkflowRole(
        event.profile,
        slice.get('organization'),
        event.workflowRole,
      );
      return withCommands(slice.set('workflowRole', chosen), () =>
        appContextStorage.setContextWorkflowRole(chosen),
      );
    }
    default:
      return slice;
  }
}

function withProfile(slice: AppContextState, profile: UserProfile): AppContextState {
  // The stored organisation counts only while the slice has none, so refetching the profile does
  // not undo a choice made during this visit.
  const current = slice.get('organization') ?? appContextStorage.getContextOrg();
  const organization = chooseOrganization(profile, current);
  // Comes from storage and not from the slice, so after a refetch the role last set through
  // `setWorkflowRole` applies again if it is allowed.
  const storedRole = appContextStorage.getContextWorkflowRole();
  return slice
    .set('organization', organization)
    .set('role', pickContextRole(profile.roles))
    .set('firstProfile', profile.profiles?.[0])
    .set('workflowRole', chooseWorkflowRole(profile, organization, storedRole));
}
