/*
 * Answers questions about one organisation's preferences by laying its stored record over the
 * defaults. The functions keep no state and accept null or undefined, which then yields the
 * defaults or nothing. `isOn` is the gate for whatever depends on a feature: it picks the entries
 * of `FeatureConfig` to merge, the set of default fields and the laboratory switches. Merging goes
 * through `mergePreferences`, which builds a new record, so the shared defaults stay as they are.
 */
import { SelfCollectionType } from '../screening/laboratoryCodes';
import type { OrganizationFields } from './defaultFields';
import { getTrelvoExpirationHours } from './expiration';
import { FeatureConfig } from './featureConfig';
import type { Features } from './features';
import { mergePreferences } from './mergePreferences';
import { type OrganizationPreference, TessikVersion } from './organizationPreference';
import {
  ORGANIZATION_PREFERENCE_DEFAULT_CONFIRM_EXPORT_MESSAGE,
  ORGANIZATION_PREFERENCE_DEFAULT_DUNMIRE_CONFIRM_EXPORT_MESSAGE,
  ORGANIZATION_PREFERENCE_DEFAULT_TESTING_FREQUENCY,
  PUBLIC_ORG_PREFS,
} from './preferenceDefaults';

type Preferences = OrganizationPreference | null | undefined;

/**
 * The keys are those of `AcceptedUniqueIdentifiers`, which differ from the field names elsewhere:
 * `PHN` and `phone`, not `phn` and `phoneNumber`.
 */
const importKeyLabels = {
  email: 'Email',
  PHN: 'Personal Health Number',
  employeeId: 'Employee ID',
  phone: 'Phone Number',
  universityOfQuellwoodIdentifier: 'QWeLID',
};

// An organisation's `fields` default to those of its first enabled feature in this list.
const featuresWithFields = ['carnWellTesting', 'jzc', 'rapidScreening'] as const;

/**
 * Only a literal true counts, so a missing feature or a string such as "true" is off.
 */
const isOn = (preferences: Preferences, feature: Features) =>
  preferences?.features?.[feature] === true;

/**
 * The own-property check keeps inherited names out: a plain `record[key]` with "constructor" would
 * return a function instead of undefined.
 */
function ownValue(record: Record<string, string>, key = ''): string | undefined {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}

/**
 * The default is taken whole or not at all: a stored `{ repeating: false }` comes back without a
 * duration. The default is returned as the shared object itself, so callers must not change it.
 */
function getTestingFrequency(preferences?: Preferences) {
  return (
    preferences?.carnWellConfig?.testingFrequency ??
    ORGANIZATION_PREFERENCE_DEFAULT_TESTING_FREQUENCY
  );
}

function getConfirmExportMessage(preferences?: Preferences): string {
  const byDefault = isOn(preferences, 'carnWellTesting')
    ? ORGANIZATION_PREFERENCE_DEFAULT_DUNMIRE_CONFIRM_EXPORT_MESSAGE
    : ORGANIZATION_PREFERENCE_DEFAULT_CONFIRM_EXPORT_MESSAGE;
  // `||` rather than `??`, so that an empty message also falls back to the default text.
  return preferences?.exportConfig?.confirmExportMessage || byDefault;
}

/**
 * Only trims the stored key; it does not check that the key is one of the accepted identifiers.
 */
function getImportPatientKey(preferences?: Preferences): string | undefined {
  return preferences?.importConfig?.uniqueImportPatientKey?.trim();
}

/**
 * The match is exact after trimming: " PHN " gives "Personal Health Number", but "phn" gives
 * undefined.
 */
function getImportPatientKeyDisplay(preferences?: Preferences): string | undefined {
  return ownValue(importKeyLabels, getImportPatientKey(preferences));
}

/**
 * Enabled features are read from the organisation's own record before the merge, so the
 * `defaultFeatures` inside an entry are only carried along and switch nothing on. `featureConfig`
 * is present in the result even when no feature is enabled.
 */
function withConfigDefaults(preferences?: Preferences): OrganizationPreference {
  const featureConfig = Object.fromEntries(
    Object.entries(FeatureConfig).filter(([feature]) => isOn(preferences, feature as Features)),
  );
  return mergePreferences<OrganizationPreference>({ featureConfig }, preferences);
}

/**
 * Without defaults, the returned values are the same nested objects as in the input, so a change
 * to them would reach the caller's record.
 */
function getPublicConfig(preferences?: Preferences, withDefaults = true): OrganizationPreference {
  const all = withDefaults ? withConfigDefaults(preferences) : (preferences ?? {});
  // Only undefined is left out; values such as false or an empty string are kept.
  const present = PUBLIC_ORG_PREFS.filter((key) => all[key] !== undefined);
  return Object.fromEntries(present.map((key) => [key, all[key]]));
}

function getConfigFields(preferences?: Preferences): OrganizationFields | undefined {
  const feature = featuresWithFields.find((candidate) => isOn(preferences, candidate));
  // With none of these features on, the stored fields are returned as they are, without a copy or
  // defaults.
  if (!feature) return preferences?.fields;
  return mergePreferences<OrganizationFields>(
    FeatureConfig[feature].organizationFields,
    preferences?.fields,
  );
}

/**
 * The default applies even if `rapidScreening` is off, so a test-number field is found without any
 * stored preferences.
 */
function getTestNumberConfig(preferences?: Preferences) {
  const config = mergePreferences<{ testCollectionFields?: OrganizationFields }>(
    FeatureConfig.rapidScreening.defaultRapidScreenConfig,
    preferences?.rapidScreenConfig,
  );
  return config.testCollectionFields?.testNumber;
}

/**
 * Once custom endpoints exist, an unknown key gives undefined and does not fall back to
 * `connectionName`. The general name is used if the key is missing or empty, or if there are no
 * custom endpoints.
 */
function getSSOConnectionName(preferences?: Preferences, key?: string): string | undefined {
  const { connectionName, customSSOEndpoint } = preferences?.trelVoSSOConfig ?? {};
  return key && customSSOEndpoint ? ownValue(customSSOEndpoint, key) : connectionName;
}

/**
 * The full list is the stored array itself, whereas `activeOnly` gives a new one; copy the former
 * before sorting it.
 */
function getRapidCollectionTypes(preferences?: Preferences, activeOnly = false) {
  const types = preferences?.rapidScreenConfig?.collectionTypes ?? [];
  return activeOnly ? types.filter(({ isActive }) => isActive) : types;
}

/**
 * Builds a reader for one laboratory feature, which counts only while `carnWellTesting` is on as
 * well.
 */
const laboratorySwitch = (feature: Features) => (preferences?: Preferences) =>
  isOn(preferences, 'carnWellTesting') && isOn(preferences, feature);

const isCarnWellVscEnabled = laboratorySwitch('carnwellVirtualSC');
const isCarnWellSelfCollectionEnabled = laboratorySwitch('carnwellSelfCollection');

/** Reads an organisation's preferences, so that every reader applies the same defaults. */
export const OrganizationPreferenceConfig = {
  getTrelvoExpirationHours,
  getTestingFrequency,
  getConfirmExportMessage,
  getImportPatientKey,
  getImportPatientKeyDisplay,
  withConfigDefaults,
  getPublicConfig,
  getConfigFields,
  getTestNumberConfig,
  getSSOConnectionName,
  getRapidCollectionTypes,
  hasRapidCollectionTypes: (preferences?: Preferences) =>
    getRapidCollectionTypes(preferences, true).length > 0,
  // Asks without a key, so only the general connection name is compared, never a custom endpoint.
  isUofQ: (preferences?: Preferences) => getSSOConnectionName(preferences) === 'qwel',
  isCarnWellPcrEnabled: laboratorySwitch('carnWellPcrTesting'),
  isCarnWellVscEnabled,
  isCarnWellSelfCollectionEnabled,
  getTessikVersion: (preferences?: Preferences) =>
    preferences?.carnWellConfig?.tessikVersion ?? TessikVersion.V1,
  // Any type other than `OBSERVED`, including none, is answered as unobserved collection.
  isSelfCollectionEnabled: (preferences?: Preferences, type?: string) =>
    type === SelfCollectionType.OBSERVED
      ? isCarnWellVscEnabled(preferences)
      : isCarnWellSelfCollectionEnabled(preferences),
  allowCarnWellSelfCollection: (preferences?: Preferences) =>
    isCarnWellVscEnabled(preferences) || isCarnWellSelfCollectionEnabled(preferences),
};
