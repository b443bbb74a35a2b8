/*
 * Keeps the current step of the registration dialog, together with the data which that step needs,
 * and moves it on as requests succeed. A verified code leads to joining (confirmation, details,
 * result) or, if the store already has a registration for its organisation, to an update of the
 * categories; leaving is a separate branch. The requests run through `run`, which allows one at a
 * time and keeps a failure for display. The store changes only after the server has accepted a
 * change, so a failed request leaves the registrations as they were.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { deviceInfo } from '@/core/native';
import { patientSearchResource, useLazyResourceQuery } from '@/core/query';
import { pathSegment } from '@/core/safety';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import { Reference } from '@/fhir';
import {
  type AppReference,
  addOrganizationRegistration,
  type OrganizationRegistration,
  removeOrganizationRegistration,
  selectOrganizationRegistrations,
  setOrganizationRegistrationObservations,
} from '@/state';
import { appLogger } from '@/vocabulary';
import { fetchProfileAsync, toOrganizationRegistrations } from '../remoteData';
import type { SubmitDetails } from './CompleteDetailsForm';
import { type GroupedCategories, groupEnabledCategories } from './categories';
import { categoriesOf, observationsInEffect } from './categoryObservations';
import { buildOrganizationPatient } from './organizationPatient';
import {
  editRegistration,
  fetchCodeCategories,
  leaveOrganizationRequest,
  RegistrationError,
  registerWithCode,
  type VerifiedCode,
  verifyCode,
} from './registrationRequests';

/**
 * `as const` keeps the numbers as literal types, so that a test of `step` narrows
 * `RegistrationState` to the data of that step.
 */
export const RegistrationCodeStep = {
  enterCode: 0,
  codeConfirmation: 1,
  editCodeConfirmation: 2,
  enterDetails: 3,
  resultScreen: 4,
  leaveOrganization: 5,
  leftOrganizationResultScreen: 6,
} as const;

type Steps = typeof RegistrationCodeStep;

export type RegistrationState =
  | { step: Steps['enterCode']; isInvalid?: boolean; initialCode?: string }
  | { step: Steps['codeConfirmation' | 'resultScreen']; verified: VerifiedCode }
  | {
      step: Steps['editCodeConfirmation'];
      verified: VerifiedCode;
      registration: OrganizationRegistration;
    }
  | {
      /**
       * While the categories load, neither optional field is set. Afterwards there is either
       * `categories` or `haveCategoriesFailed`.
       */
      step: Steps['enterDetails'];
      verified: VerifiedCode;
      categories?: GroupedCategories;
      haveCategoriesFailed?: boolean;
    }
  | {
      step: Steps['leaveOrganization' | 'leftOrganizationResultScreen'];
      /**
       * Missing if the store had no registration for the organisation when the dialog opened.
       */
      registration?: OrganizationRegistration;
    };

export type RegistrationStart = {
  /** If set, the dialog starts by checking this code, as if it had been entered. */
  initialCode?: string;
  /** If set, the dialog starts by asking whether the user wants to leave the given organisation. */
  leaveOrganization?: AppReference;
};

/** The steps of joining, updating and leaving an organisation, and the requests between them. */
export function useRegistrationFlow({ initialCode, leaveOrganization }: RegistrationStart) {
  const dispatch = useAppDispatch();
  const registrations = useAppSelector(selectOrganizationRegistrations);
  const findRegistration = ({ reference }: AppReference) =>
    registrations.find(({ organization }) => organization.reference === reference);

  // The initialiser runs once, at the first render, so later changes to the props or the store do
  // not move the dialog to another step.
  const [state, setState] = useState<RegistrationState>(() =>
    leaveOrganization
      ? {
          step: RegistrationCodeStep.leaveOrganization,
          registration: findRegistration(leaveOrganization),
        }
      : { step: RegistrationCodeStep.enterCode, initialCode },
  );
  const [isBusy, setIsBusy] = useState(false);
  // Skips the cache, because `addCategories` must merge with what the server holds now.
  const [searchPatients] = useLazyResourceQuery(patientSearchResource, {
    fetchPolicy: 'network-only',
  });
  const [failure, setFailure] = useState<unknown>();

  /** Runs one operation at a time. If it fails, the dialog stays at its step and shows an error. */
  async function run(operation: () => Promise<void>): Promise<void> {
    // A call made while another operation runs is dropped, not queued.
    if (isBusy) return;
    setIsBusy(true);
    setFailure(undefined);
    try {
      await operation();
    } catch (error) {
      appLogger.warn(error, 'An organization request failed');
      setFailure(error);
    }
    // Also reached after a failure, because the error is caught and not thrown again. The promise
    // of `run` therefore resolves either way, and callers learn of a problem from `failure`.
    setIsBusy(false);
  }

  /**
   * Reloads the profile, which holds the organisations' expiry windows. Never rejects, because the
   * user has already joined or left the organisation by then.
   */
  const refreshProfile = () =>
    fetchProfileAsync(dispatch).catch((error) =>
      appLogger.warn(error, 'Failed to refresh the profile'),
    );

  function startOver(): void {
    // An operation that is still running would set its own step when it finishes and so undo the
    // restart.
    if (isBusy) return;
    setFailure(undefined);
    setState({ step: RegistrationCodeStep.enterCode });
  }

  const verify = (typedCode: string) =>
    run(async () => {
      // Clears the error of an earlier attempt while the new code is checked. If the request
      // fails, the dialog stays at this step.
      setState({ step: RegistrationCodeStep.enterCode });
      const verified = await verifyCode(typedCode);
      const registration = verified && findRegistration(verified.organization);
      // `registration` is undefined both for an invalid code and for an organisation not yet
      // joined, so the code has to be tested first.
      if (!verified) setState({ step: RegistrationCodeStep.enterCode, isInvalid: true });
      else if (!registration) setState({ step: RegistrationCodeStep.codeConfirmation, verified });
      else setState({ step: RegistrationCodeStep.editCodeConfirmation, verified, registration });
    });

  // `verify` is a new function at each render. As a dependency of the effect it would start the
  // check again after each render; the effect event lets the effect run on mount only and still
  // call the current function.
  const verifyInitialCode = useEffectEvent(() => {
    if (initialCode) void verify(initialCode);
  });
  useEffect(() => verifyInitialCode(), []);

  const askForDetails = (verified: VerifiedCode) =>
    run(async () => {
      const details = { step: RegistrationCodeStep.enterDetails, verified };
      // Shows the form at once, before the categories have arrived.
      setState(details);
      // A failure is logged here and does not reach `run`, so the user can still fill in the
      // details. A code that has become invalid also gives undefined and ends in
      // `haveCategoriesFailed`, whereas an empty list counts as loaded.
      const categories = await fetchCodeCategories(verified.code).catch((error) =>
        appLogger.warn(error, 'Failed to load the categories of a code'),
      );
      setState(
        categories
          ? { ...details, categories: groupEnabledCategories(categories) }
          : { ...details, haveCategoriesFailed: true },
      );
    });

  // Takes the code first and returns the submit handler for the details form, so the form needs no
  // knowledge of the code.
  const registerWith =
    (verified: VerifiedCode): SubmitDetails =>
    (firstName, lastName, email, occupation, selectedCategories) =>
      run(async () => {
        const registration = await registerWithCode({
          code: verified.code,
          patient: buildOrganizationPatient({ firstName, lastName, email }),
          occupation,
          device: deviceInfo.info.uuid,
          selectedCategories,
        });
        // Avoid a duplicate: a restore may have added the registration already.
        dispatch(removeOrganizationRegistration(registration.organization.reference ?? ''));
        dispatch(addOrganizationRegistration(registration));
        // Not awaited, so that the result appears without waiting for the profile.
        void refreshProfile();
        setState({ step: RegistrationCodeStep.resultScreen, verified });
      });

  /** Adds the code's categories to those that the server holds, which may have changed since. */
  const addCategories = (
    { defaultCategories }: VerifiedCode,
    { patient, organization }: OrganizationRegistration,
  ) =>
    run(async () => {
      const patientId = Reference.getReferenceId(patient) ?? '';
      // Fetches the member's patient resource and, through `_revinclude`, the Observations that
      // refer to it. `toOrganizationRegistrations` combines the two, and the first registration is
      // the one to edit.
      const search = await searchPatients({
        variables: { qs: { _id: patientId, _revinclude: 'Observation:subject' } },
      });
      const [held] = toOrganizationRegistrations(search.data ?? {});
      // An empty result without an error of its own is reported like a 404.
      if (!held) throw search.error ?? new RegistrationError('The member was not found', 404);
      // Leaves out the categories that the code brings along, so that none of them is sent twice.
      // If the server holds A and B and the code has B and C, `others` is A and the request
      // carries A, B and C.
      const others = [...categoriesOf(observationsInEffect(held.observations)).values()].filter(
        (other) => !defaultCategories.some(({ reference }) => reference === other.reference),
      );
      const edited = await editRegistration(patientId, {
        categories: [...others, ...defaultCategories],
        observations: held.observations,
      });
      const { reference = '' } = organization;
      dispatch(setOrganizationRegistrationObservations(reference, edited.observations));
      // Success ends on the organisation's own page, so no result step is set.
      const id = Reference.getReferenceId(reference) ?? '';
      dispatch(push(`/settings/registrationCodes/${pathSegment(id)}`));
    });

  const leave = (registration: OrganizationRegistration) =>
    run(async () => {
      const { reference: organizationReference = '' } = registration.organization;
      const patientReference = registration.patient.reference;
      // Must succeed before the registration is removed from the store. A user who had already
      // left passes as well, and the stale entry disappears.
      await leaveOrganizationRequest({ patientReference, organizationReference });
      dispatch(removeOrganizationRegistration(organizationReference));
      void refreshProfile();
      // The state keeps the registration, because the store no longer has it when the result
      // screen needs the organisation's name.
      setState({ step: RegistrationCodeStep.leftOrganizationResultScreen, registration });
    });

  return {
    state,
    isBusy,
    failure,
    startOver,
    verify,
    askForDetails,
    registerWith,
    addCategories,
    leave,
  };
}
