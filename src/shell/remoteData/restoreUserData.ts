import type { Dispatch } from 'redux';
import type { UserProfile } from '@/core/appState';
import type {
  LazyResourceOptions,
  QueryParameters,
  ResourceClient,
  ResourceResult,
} from '@/core/query';
import { requestJson, serviceUrl } from '@/core/requests';
import { runtimeConfig } from '@/core/settings';
import { readStoredToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import type { ContentQueryParams } from '@/feed';
import {
  Bundle,
  Patient,
  type RawCarePlan,
  type RawPatient,
  type RawPlanDefinition,
  type RawQuestionnaireResponse,
} from '@/fhir';
import {
  type Audience,
  normalizeAudience,
  type OrganizationRegistration,
  raiseLastSelfCheckDateTime,
  redCheckInRecalled,
  selectLastSelfCheckDateTime,
  selectOrganizationRegistrations,
  setOrganizationRegistrations,
  setSkipRiskStatusOnboard,
  takeKeptRedCheckIn,
} from '@/state';
import { buildProfileBundle } from './buildProfileBundle';
import { withDeviceProfile } from './editedProfile';
import { fetchProfileAsync } from './fetchProfileAsync';
import { loadPlansFor, reportedSelfChecks } from './reportedSelfChecks';
import { resourcesOfType } from './resourcesOfType';
import type { SearchResult } from './searchResults';
import { selectUserPatient } from './selectUserPatient';
import { takeOverAudience, takeOverStatus } from './takeOverAudience';
import { toOrganizationRegistrations } from './toOrganizationRegistrations';
import { keepUnclaimedPatient } from './unclaimedPatient';

type PatientSearch = SearchResult<RawPatient>;

type Registrations = readonly OrganizationRegistration[];

type Search = (options: LazyResourceOptions) => Promise<ResourceResult<PatientSearch>>;

type Context = {
  client: ResourceClient;
  dispatch: Dispatch;
  getState: () => RootState;
  contentParams: ContentQueryParams;
  searchAnswers: Search;
  searchPatients: Search;
};

export type RestoredUserData = {
  userPatient: Patient | null;
  organizationPatients: RawPatient[];
  /** False when the device's tags could not be fetched from the server. */
  isComplete: boolean;
};

/** Brings the signed-in user's answers, organisations, audience and region onto the device. */
export async function restoreUserData(
  context: Context,
  givenProfile?: UserProfile,
): Promise<RestoredUserData> {
  const { client, dispatch, getState, contentParams } = context;
  const token = readStoredToken();
  const registrationsAtStart = selectOrganizationRegistrations(getState());
  const redCheckIn = takeKeptRedCheckIn();
  if (redCheckIn) dispatch(redCheckInRecalled(redCheckIn));

  /** Rejects if the session has ended meanwhile, because the reply must then not be stored. */
  async function whileSignedIn<Reply>(request: Promise<Reply>): Promise<Reply> {
    const reply = await request;
    if (readStoredToken() !== token) throw new Error('The session ended during the restore');
    return reply;
  }

  async function search(run: Search, qs: QueryParameters): Promise<PatientSearch> {
    const { data, error } = await whileSignedIn(run({ variables: { qs } }));
    if (!data?.results) throw error ?? new Error('The patient search gave no results');
    return data;
  }

  const { profiles } = givenProfile ?? (await fetchProfileAsync(dispatch));
  const patients = resourcesOfType<RawPatient>(profiles, 'Patient');
  const userPatient = selectUserPatient(patients) ?? null;
  let checks = reportedSelfChecks([], []);

  if (userPatient) {
    const { related } = await search(context.searchAnswers, {
      _id: userPatient.id,
      _revinclude: ['CarePlan:subject', 'QuestionnaireResponse:subject'],
    });
    const [carePlan] = resourcesOfType<RawCarePlan>(related, 'CarePlan');
    const responses = resourcesOfType<RawQuestionnaireResponse>(related, 'QuestionnaireResponse');
    const plans = await whileSignedIn(loadPlansFor(responses, client, contentParams));

    // Read the edited profile after the requests, because it may be edited while they run.
    const { patient, movedTasks } = withDeviceProfile(client, userPatient.resource);
    client.writeResource(patient);
    checks = reportedSelfChecks(responses, plans);
    // Apply a reported red status now, because the requests that follow may fail.
    takeOverStatus(context, checks);
    if (checks.lastSelfCheck) {
      // If the device already has the time of a self-check, leave the time to `takeOverAudience`,
      // which changes it together with the tags.
      if (!selectLastSelfCheckDateTime(getState())) {
        dispatch(raiseLastSelfCheckDateTime([checks.lastSelfCheck]));
      }
      dispatch(setSkipRiskStatusOnboard(true));
    }
    keepUnclaimedPatient(client, patient);
    if (writeProfileBundle(client, patient, carePlan, responses, plans[0])) {
      for (const task of movedTasks) client.writeResource(task);
    }
  }

  const organizationPatients = patients.filter((patient) => new Patient(patient).isTrelvo());
  // A profile without this field does not say which organisations the user belongs to.
  if (profiles) {
    const found =
      organizationPatients.length > 0
        ? await search(context.searchPatients, {
            active: true,
            _id: organizationPatients.map(({ id }) => id),
            _revinclude: 'Observation:subject',
          })
        : {};
    const registrations = withChangesSince(
      registrationsAtStart,
      selectOrganizationRegistrations(getState()),
      toOrganizationRegistrations(found),
    );
    dispatch(setOrganizationRegistrations(registrations));
  }

  const audience = await whileSignedIn(fetchDeviceAudience());
  if (audience) takeOverAudience(context, audience, checks);
  return { userPatient, organizationPatients, isComplete: audience !== undefined };
}

/**
 * The user may join, edit or leave an organisation during the restore. Applies these changes to
 * `restored`, because they are newer than the server's reply.
 */
function withChangesSince(
  atStart: Registrations,
  current: Registrations,
  restored: Registrations,
): Registrations {
  const added = current.filter((registration) => !atStart.includes(registration));
  const removed = atStart.filter((registration) => !current.includes(registration));
  const changed = new Set([...added, ...removed].map(({ organization }) => organization.reference));
  return [...restored.filter(({ organization }) => !changed.has(organization.reference)), ...added];
}

/**
 * Returns whether the bundle could be built. The device's own responses stay in it: the server may
 * never have received them.
 */
function writeProfileBundle(
  client: ResourceClient,
  patient: RawPatient,
  carePlan: RawCarePlan | undefined,
  restored: readonly RawQuestionnaireResponse[],
  planDefinition: RawPlanDefinition | undefined,
): boolean {
  const [current] = client.readBundleFragments();
  const own = current
    ? new Bundle(current).filterEntry<RawQuestionnaireResponse>('QuestionnaireResponse')
    : [];
  const ownIds = new Set(own.map(({ id }) => id));
  const responses = [...restored.filter(({ id }) => !ownIds.has(id)), ...own];
  const bundle = buildProfileBundle(patient, carePlan, responses, planDefinition, current?.id);
  if (bundle) client.writeBundleFragment(bundle);
  return Boolean(bundle);
}

/** Returns the device's tags on the server, or undefined if they could not be fetched. */
async function fetchDeviceAudience(): Promise<Audience | undefined> {
  const reply = await requestJson<{ details?: { audience?: unknown } } | null>(
    serviceUrl('apiPilot', `v1/ombrivo/deviceInfo?brand=${runtimeConfig.settings.BRAND}`),
  );
  // The server replies with 404 if none of the user's devices has registered yet.
  if (!reply.ok) return reply.status === 404 ? [] : undefined;
  const tags = reply.body?.details?.audience;
  if (!Array.isArray(tags)) return undefined;
  return tags.length > 0 ? normalizeAudience(tags) : [];
}
