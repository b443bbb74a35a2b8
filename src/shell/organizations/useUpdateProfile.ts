/*
 * Prepares a member's data at one organisation for the details form and saves the edited form to
 * the server. The current categories and occupation are derived from the Observations at each
 * render. `updateProfile` sends the edit, reads the reply as a registration and replaces the
 * stored one with it. Any failure goes through `fail`, before the store is touched.
 */
import { useState } from 'react';
import type { Dispatch } from 'redux';
import { editProfileMutation, useResourceMutation } from '@/core/query';
import { getCFC, type Observation, type RawPatient, type RawResource } from '@/fhir';
import { addOrganizationRegistration, removeOrganizationRegistration } from '@/state';
import { toOrganizationRegistrations } from '../remoteData';
import type { Occupation, SubmitDetails } from './CompleteDetailsForm';
import { categoriesOf } from './categoryObservations';
import { buildOrganizationPatient } from './organizationPatient';
import { RegistrationError } from './registrationRequests';

type EditedProfile = { patient?: RawPatient; observations?: RawResource[] };

const failureMessage = 'Failed to edit profile';

/** Returns the user's categories and occupation at an organisation, and a function to save them. */
export function useUpdateProfile(
  patient: RawPatient | undefined,
  observations: readonly Observation[],
  dispatch: Dispatch,
) {
  const [editProfile, { loading }] = useResourceMutation(editProfileMutation);
  const [error, setError] = useState<RegistrationError>();

  // Categories that the user already has start out checked, keyed by the id from `categoriesOf`.
  const categories = Object.fromEntries(
    [...categoriesOf(observations)].map(([id, category]) => [id, { ...category, checked: true }]),
  );
  // The first Observation with an `observationType` supplies the occupation. Without one,
  // `occupationValue` is undefined.
  const job = observations.find(({ observationType }) => observationType)?.category;
  const occupationValue: Occupation | undefined = job && {
    value: getCFC(job) ?? undefined,
    label: job.text,
  };

  // Reports a failure twice: as state, for the component to show, and as an exception, for the
  // code awaiting `updateProfile`. The return type `never` tells TypeScript that nothing after a
  // call runs, so `registration` counts as present below.
  function fail(status?: number): never {
    const failure = new RegistrationError(failureMessage, status);
    setError(failure);
    throw failure;
  }

  const updateProfile: SubmitDetails<Promise<void>> = async (
    firstName,
    lastName,
    email,
    occupation,
    selections,
  ) => {
    setError(undefined);
    // If the user holds A and B, unchecks B and checks C, `categories` has A and C while
    // `observations` has those of A and B. Observations that match no selection are not sent.
    const input = {
      patient: buildOrganizationPatient({ firstName, lastName, email }, patient),
      occupation,
      categories: selections.filter(({ checked }) => checked),
      // Includes the Observations of unchecked categories, so that the server can end them.
      observations: observations
        .filter((held) => selections.some(({ reference }) => reference === held.categoryReference))
        .map(({ resource }) => resource),
    };
    const reply = await editProfile({ variables: { id: patient?.id, input } }).catch((refusal) =>
      fail(refusal?.status),
    );

    // A reply without data becomes an empty object, and so an empty result list, which the check
    // for an organisation reference below turns into a failure.
    const edited = (reply.data?.data ?? {}) as EditedProfile;
    const [registration] = toOrganizationRegistrations({
      results: edited.patient ? [edited.patient] : [],
      related: edited.observations,
    });
    if (!registration?.organization.reference) fail();
    // Removing the old entry first keeps the organisation from being listed twice.
    dispatch(removeOrganizationRegistration(registration.organization.reference));
    dispatch(addOrganizationRegistration(registration));
  };

  return { categories, occupationValue, updateProfile, loading, error };
}
