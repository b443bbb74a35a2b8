/*
 * Checks the preference reader through the folder's public entry point, mostly where an
 * organisation's own record meets the defaults. The cases cover odd expiration codes, deep
 * merging, the filter for public keys, keys that exist on every object's prototype, and the
 * switches for self-collection.
 */
import { expect, test } from 'vitest';
import { OrganizationPreferenceConfig as config, FeatureConfig } from '..';

// `parseInt` skips leading spaces and stops at the first character that is no digit, so "  24 hrs"
// gives 24 but "hrs 24" gives NaN and thus the fallback.
test.each([
  { code: '36', hours: 36 },
  { code: '  24 hrs', hours: 24 },
  { code: '0', hours: 0 },
  { code: 'hrs 24', hours: null },
  { code: undefined, hours: null },
])('getTrelvoExpirationHours reads $code as $hours', ({ code, hours }) => {
  expect(config.getTrelvoExpirationHours({ expiration: { code } }, null)).toBe(hours);
  // With `??` the code "0" still expects 0; only null turns into the default of 48.
  expect(config.getTrelvoExpirationHours({ expiration: { code } })).toBe(hours ?? 48);
});

test('getConfigFields merges the fields of an organisation into those of the first enabled feature', () => {
  // A deep copy taken before the call, so that the comparison below notices any write into the
  // shared defaults.
  const before = structuredClone(FeatureConfig);
  // Both features are on, and `carnWellTesting` wins although `jzc` comes first here, because the
  // reader's own list sets the priority.
  const fields = config.getConfigFields({
    features: { jzc: true, carnWellTesting: true },
    fields: {
      name: { show: false, required: undefined },
      mailingAddress: { config: { country: { allowedCountries: ['FR'] } } },
    },
  });
  // An explicit undefined does not erase a default: `required` stays true, while `show: false`
  // does override.
  expect(fields?.name).toEqual({
    show: false,
    required: true,
    firstNameMaxLength: 40,
    lastNameMaxLength: 40,
  });
  // Arrays merge by position, so "FR" replaces the first default country and "US" survives in
  // second place.
  expect(fields?.mailingAddress?.config).toEqual({ country: { allowedCountries: ['FR', 'US'] } });
  // The order of the fields comes from the defaults, not from the organisation's record.
  expect(Object.keys(fields ?? {}).slice(0, 3)).toEqual(['name', 'previousName', 'alternatePhone']);
  expect(FeatureConfig).toEqual(before);
  expect(config.getConfigFields({ features: { managerView: true } })).toBeUndefined();
});

test('getPublicConfig returns only public keys, with the defaults of the enabled features', () => {
  const shown = config.getPublicConfig({
    exportConfig: { confirmExportMessage: 'Private' },
    featureConfig: { jzc: { defaultIdentityVerificationField: 'email' } },
    features: { jzc: true, rapidScreening: false, managerView: true },
  });
  // The keys follow the order of `PUBLIC_ORG_PREFS`, not that of the input, and `exportConfig` is
  // dropped.
  expect(Object.keys(shown)).toEqual(['features', 'featureConfig']);
  // `rapidScreening` is false and `managerView` has no entry in `FeatureConfig`, so neither adds
  // anything.
  expect(shown.featureConfig).toEqual({
    jzc: { ...FeatureConfig.jzc, defaultIdentityVerificationField: 'email' },
  });
  expect(config.getPublicConfig()).toEqual({ featureConfig: {} });
  expect(config.getPublicConfig(undefined, false)).toEqual({});
});

test('preferences from the server can neither change nor read the prototype of objects', () => {
  // `JSON.parse` creates an own property called `__proto__`, whereas an object literal would set
  // the prototype and leave the merge untested.
  const merged = config.withConfigDefaults(
    JSON.parse('{"__proto__":{"isAdmin":true},"constructor":{"prototype":{"isAdmin":true}}}'),
  );
  expect(merged).toEqual({ featureConfig: {} });
  expect(merged.isAdmin).toBeUndefined();

  // "constructor" exists on every plain object by inheritance, so it must not count as a
  // configured endpoint.
  const trelVoSSOConfig = { connectionName: 'qwel', customSSOEndpoint: { staff: 'qwel-staff' } };
  const connection = (key?: string) => config.getSSOConnectionName({ trelVoSSOConfig }, key);
  expect(['staff', 'constructor', undefined].map(connection)).toEqual([
    'qwel-staff',
    undefined,
    'qwel',
  ]);
  const importConfig = { uniqueImportPatientKey: 'constructor' };
  expect(config.getImportPatientKeyDisplay({ importConfig })).toBeUndefined();
});

// The last row lacks `carnWellTesting`, without which neither kind can be on.
test.each([
  { on: ['carnWellTesting', 'carnwellVirtualSC'], observed: true, unobserved: false },
  { on: ['carnWellTesting', 'carnwellSelfCollection'], observed: false, unobserved: true },
  { on: ['carnwellVirtualSC', 'carnwellSelfCollection'], observed: false, unobserved: false },
])('at most one kind of self-collection is enabled with $on', ({ on, observed, unobserved }) => {
  const preferences = { features: Object.fromEntries(on.map((feature) => [feature, true])) };
  expect(config.isSelfCollectionEnabled(preferences, 'observed')).toBe(observed);
  expect(config.isSelfCollectionEnabled(preferences)).toBe(unobserved);
  expect(config.allowCarnWellSelfCollection(preferences)).toBe(observed || unobserved);
});
