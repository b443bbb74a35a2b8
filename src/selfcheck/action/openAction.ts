import type { Location } from 'history';
import type { shellActions } from '@/core/appState';
import { type FormAction, flushPendingChanges } from '@/core/forms';
import {
  type Command,
  type LocationChanged,
  type RootState,
  type SliceReducer,
  selectLocation,
  withCommands,
} from '@/core/store';
import type { RawPlanDefinition, RawResource, Task } from '@/fhir';
import { type responseChanged, taskClosed, type touchAnswer } from '@/questionnaireScreens';
import { selectHasCompletedAction } from '@/state';
import { readActionQuery } from './actionAddress';

/** A task with the version of the plan that it was built from. */
type TaskOfPlan = {
  task: Task;
  planDefinition: RawPlanDefinition;
  /** The questionnaires and decision modules that came with `planDefinition`. */
  related: readonly RawResource[];
  /** The device's offline bundle, which receives the response when it is submitted. */
  bundleId: string;
};

export type ActionWork = TaskOfPlan & {
  pathname: string;
  /** Whether the person answers for somebody else. */
  isIncognito: boolean;
  /** Whether the person carries out the action for the first time. */
  isInitialResponse: boolean;
  /** Whether the person has answered a question, changed a field of the profile, or submitted. */
  isAnswered: boolean;
};

type OpenActionState = { work?: ActionWork };

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    openAction?: OpenActionState;
  }
}

export function actionOpened(work: TaskOfPlan) {
  return { type: 'openAction/opened', work } as const;
}

export function actionFinished(task: Task) {
  return { type: 'openAction/finished', task } as const;
}

type OpenActionEvent =
  | ReturnType<typeof actionOpened | typeof actionFinished>
  | LocationChanged
  | ReturnType<typeof shellActions.userSignedOut>
  | FormAction
  | ReturnType<typeof touchAnswer | typeof responseChanged>;

const nothingOpen: OpenActionState = {};

/**
 * Holds the action that the person is working on. It stays open while no component shows it, for
 * instance while the app changes its language. Another address or a sign-out closes it.
 */
export const openActionReducer: SliceReducer<OpenActionState, OpenActionEvent> = (
  state = nothingOpen,
  event,
  root,
) => {
  const { work } = state;
  if (event.type === 'openAction/opened') {
    const { pathname, search } = selectLocation(root);
    const { isIncognito } = readActionQuery(search);
    const actionId = event.work.task.definitionUri ?? '';
    const isInitialResponse = !selectHasCompletedAction(root, { id: actionId });
    const opened = { pathname, isIncognito, isInitialResponse, isAnswered: false };
    return withCommands({ work: { ...event.work, ...opened } }, emptyForms);
  }
  if (!work) return state;

  switch (event.type) {
    case 'openAction/finished':
      return event.task === work.task ? withCommands(nothingOpen, emptyForms) : state;
    case 'router/locationChanged':
      return isAddressOf(work, event.location) ? state : withCommands(nothingOpen, emptyForms);
    case 'app/shell/userSignedOut':
      return withCommands(nothingOpen, emptyForms);
    case 'forms/changed':
      return event.silent || work.isAnswered ? state : { work: { ...work, isAnswered: true } };
    case 'qnr/responseChanged':
      return event.changes.submitLoading ? { work: { ...work, isAnswered: true } } : state;
    case 'forms/merged':
    case 'forms/filtered':
    case 'qnr/TOUCH_ANSWER':
      return work.isAnswered ? state : { work: { ...work, isAnswered: true } };
    default:
      return state;
  }
};

/** Another page of the same questionnaire is no other address. */
function isAddressOf(work: ActionWork, { pathname, search }: Location): boolean {
  return pathname === work.pathname && readActionQuery(search).isIncognito === work.isIncognito;
}

const emptyForms: Command = ({ dispatch }) => {
  // A debounced change must not be written to a form after it was emptied.
  flushPendingChanges();
  dispatch(taskClosed());
};

export function selectOpenAction(root: RootState): ActionWork | undefined {
  return root.get('openAction')?.work;
}
