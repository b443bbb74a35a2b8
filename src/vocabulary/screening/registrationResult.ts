/*
 * Fixes the outcome strings and derives their union type. The start of a string does not sort the
 * outcomes reliably: 'careplan-invalid' and 'task-invalid' lack the 'registration-failed-' that
 * other failures have, and `unauthenticated` has that start while `unauthenticatedRegistered` is
 * 'unauthenticated-user-registered'. Code that groups outcomes therefore has to compare with the
 * constants one by one.
 */
import type { ValueOf } from '../valueOf';

/** The outcomes of registering a person with an organisation. */
export const RegistrationResult = {
  success: 'registration-successful',
  alreadyRegistered: 'registration-skipped-already-registered',
  unauthenticated: 'registration-failed-unauthenticated',
  unauthenticatedRegistered: 'unauthenticated-user-registered',
  unauthenticatedRegisteredSocial: 'unauthenticated-user-registered-social',
  unauthenticatedAlreadyUsed: 'unauthenticated-already-used',
  unauthenticatedNotRegistered: 'unauthenticated-user-not-registered',
  missingPerson: 'registration-failed-missing-person',
  unauthorized: 'registration-failed-unauthorized',
  failedToUpdatePerson: 'registration-failed-failed-to-update-person',
  failedToCreatePolicy: 'registration-failed-failed-to-create-policy',
  careplanInvalid: 'careplan-invalid',
  taskInvalid: 'task-invalid',
  bdVerficationRequired: 'birthdate-verification-required',
  identityVerificationRequired: 'identity-verification-required',
  identityVerificationInvalid: 'identity-verification-invalid',
  consentRequired: 'consent-required',
  selectPatient: 'select-patient',
  directToHome: 'direct-to-home',
  recipientDeactivated: 'recipient-deactivated',
} as const;
/**
 * A `switch` over this union can be checked by the compiler for missing outcomes.
 */
export type RegistrationResult = ValueOf<typeof RegistrationResult>;
