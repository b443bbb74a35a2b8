/*
 * Checks what the initial state takes from the environment and from stored keys. The state is
 * built while its module loads, so each test prepares storage first and then imports a fresh copy.
 */
import { beforeEach, expect, test, vi } from 'vitest';

async function firstStart(environment: typeof globalThis.environment) {
  // Without the reset, the import would return the module built for an earlier environment. The
  // stub must also be in place before the import.
  vi.resetModules();
  vi.stubGlobal('environment', environment);
  return (await import('./initialAppState')).initialAppState;
}

beforeEach(() => localStorage.clear());

// Without a language selector the language counts as set, and the EV brand brings its own
// province.
test.each([
  [{ BRAND: 'VELMORA', LANGUAGE_SELECTOR: true }, false, false, null],
  [{ BRAND: 'EV', LANGUAGE_SELECTOR: true }, false, true, 'VM-EV'],
  [{ BRAND: 'SOLVANE' }, true, false, null],
])(
  'initialAppState for %j has isLanguageSet=%s, isProvinceSet=%s and province=%s',
  async (environment, isLanguageSet, isProvinceSet, province) => {
    expect(await firstStart(environment)).toMatchObject({
      isLanguageSet,
      isProvinceSet,
      province,
      audience: ['*', 'everyone', 'web'],
    });
  },
);

test('initialAppState reads the keys of older versions and ignores invalid values', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  localStorage.setItem('isProvinceSet', 'true');
  // Not a number, so the count falls back to 0.
  localStorage.setItem('appVisitNum', 'many');
  localStorage.setItem('feedItemReadStatus', '{"g-1":true}');
  localStorage.setItem('feedItemAssignedDateTime', '{"g-2":"2021-03-01T10:00:00Z"}');
  expect(await firstStart({ BRAND: 'VELMORA' })).toMatchObject({
    isProvinceSet: true,
    appVisitNum: 0,
    feedItemMeta: { 'g-1': { archived: true }, 'g-2': { assigned: '2021-03-01T10:00:00Z' } },
  });
});

test('initialAppState ignores a key of an older version that contains null', async () => {
  // This is valid JSON, so parsing succeeds and yields null instead of a map.
  localStorage.setItem('feedItemReadStatus', 'null');
  localStorage.setItem('feedItemAssignedDateTime', '{"g-2":"2021-03-01T10:00:00Z"}');
  expect((await firstStart({})).feedItemMeta).toEqual({
    'g-2': { assigned: '2021-03-01T10:00:00Z' },
  });
});
