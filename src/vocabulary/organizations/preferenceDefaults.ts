/*
 * Holds the values used where an organisation has set none, and the lists of keys that may be made
 * public or identify a person in an import. `getPublicConfig` walks `PUBLIC_ORG_PREFS` in order,
 * so adding a key there exposes that whole preference, nested values included.
 */
import type { TestingFrequency } from './organizationPreference';

/**
 * Means a test every 48 hours; `unit` and `code` name the same unit, so they must change together
 * with `value`.
 */
export const ORGANIZATION_PREFERENCE_DEFAULT_TESTING_FREQUENCY: TestingFrequency = {
  duration: { unit: 'hours', code: 'h', value: 48 },
  repeating: true,
};

/**
 * Both messages share this wording and differ only in the provider's name.
 */
const confirmExportMessage = (provider: string) =>
  `I understand that I am responsible for protecting the confidentiality and integrity of data I access or export from ${provider} or other related systems. If I download identifiable data, I am responsible for ensuring the systems I download the data to have appropriate security controls applied, that only I am able to access the data through a login protected by multi-factor authentication, that I will retain identifiable data for a limited period defined by departmental policies, and that I will ensure it is deleted securely.`;

export const ORGANIZATION_PREFERENCE_DEFAULT_CONFIRM_EXPORT_MESSAGE =
  confirmExportMessage('Solvane Health');
export const ORGANIZATION_PREFERENCE_DEFAULT_DUNMIRE_CONFIRM_EXPORT_MESSAGE =
  confirmExportMessage('DunMire');

export const ORGANIZATION_PREFERENCE_TRELVO_DEFAULT_CONFIG = {
  features: { rudir19checkIn: true, exportIndividuals: true },
} as const;

/**
 * The time carries no zone, so whoever reads it has to decide which one applies.
 */
export const ORGANIZATION_PREFERENCE_DEFAULT_TRELVO_REMINDER_CONFIG = {
  weekdaysEnabled: true,
  reminderSendTime: '08:00:00',
} as const;

/** The preferences that may be shown to anybody. */
export const PUBLIC_ORG_PREFS = [
  'features',
  'orgLogo',
  'orgLogoDark',
  'theme',
  'expiration',
  'featureConfig',
  'fields',
  'trelVoOrgConfig',
  'importConfig',
  'rapidScreenConfig',
  'identityVerificationField',
  'internalConfig',
  'appointmentConfig',
] as const;

/** The fields that can identify a person in an import. */
export const AcceptedUniqueIdentifiers = [
  'email',
  'PHN',
  'employeeId',
  'phone',
  'universityOfQuellwoodIdentifier',
] as const;
