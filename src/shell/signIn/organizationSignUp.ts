/*
 * Finishes the sign-up of an organisation by creating it on the server and choosing the screen to
 * open next. The caller dispatches the returned navigation.
 */
import { analyticsClient } from '@/core/analytics';
import type { UserProfile } from '@/core/appState';
import { organizationApi } from '@/core/endpoints';
import { pathSegment } from '@/core/safety';
import { replace } from '@/core/store';
import type { RawResource } from '@/fhir';
import { requestData } from './requestData';
import { signInFailureMessages } from './signInFailureMessages';
import type { SignInRun } from './signInRun';

/**
 * Creates the organisation that the user signs up, and returns the navigation to the first Task of
 * this registration.
 */
export async function organizationSignUp(run: SignInRun, profile: UserProfile, product?: string) {
  const profiles = (profile.profiles ?? []) as readonly RawResource[];
  // A profile with a Practitioner skips the creation, so a resumed sign-up doesn't create a second
  // organisation.
  if (profiles.some(({ resourceType }) => resourceType === 'Practitioner')) {
    return replace('/task/next');
  }

  const { nextTask } = await run.untilDone(signInFailureMessages.organization, () =>
    requestData<{ nextTask?: { id?: string } }>(run.store, organizationApi.signUp(product)),
  );
  analyticsClient.track('Organization Signup Success');
  if (!nextTask?.id) {
    run.toast('error', signInFailureMessages.noRegistrationTask);
    return replace('/home');
  }

  // Fetches the profile again, because the one passed in dates from before the sign-up. Only the
  // first preference counts; with none, the query stays empty.
  const [preference] = Object.values((await run.fetchProfile()).organizationPreferences ?? {});
  const query = preference?.tier?.code === 'trelvo' ? '?hideLeftNav=true' : '';
  return replace(`/task/${pathSegment(nextTask.id)}${query}`);
}
