/*
 * Checks how an origin selects a deployment, an e-mail domain a connection and `BRAND` the edition
 * flags, and how a deployment's values reach the global `environment`. The lookups receive their
 * own rows, so the example entries do not affect them. `settings` is computed once, on import, so
 * the test of the global resets the modules and imports them again after its stubs are in place.
 */
import { expect, test, vi } from 'vitest';
import { getConnectionForEmail, guessTimeZone, runtimeConfig } from '.';
import { findDeployment } from './deploymentConfig';

const rows = [
  {
    trelvo3: { url: 'https://a.example' },
    webapp: { url: 'https://admin.a.example', connection: 'a' },
  },
  {
    trelvo3: { url: 'https://a.example' },
    webapp: { url: 'https://admin.b.example', connection: 'b' },
  },
];

test.each([
  ['https://admin.b.example', 'b'],
  ['https://a.example', 'a'],
  ['https://a.example:8443', undefined],
  ['https://a.example/', undefined],
])('findDeployment("%s") returns the entry with the connection %s', (origin, connection) => {
  expect(findDeployment(origin, rows)?.webapp.connection).toBe(connection);
});

// The domain starts after the first "@", so the third address yields "x@harbour-schools.example",
// which matches nothing. Upper case is not converted. A `Map` has no inherited keys, so
// "constructor" finds nothing either.
test.each([
  ['ana@harbour-schools.example', 'harbour-schools'],
  ['ana@Harbour-Schools.example', undefined],
  ['ana@x@harbour-schools.example', undefined],
  ['ana@', undefined],
  ['ana@constructor', undefined],
])('getConnectionForEmail(%j) returns %j', (email, connection) => {
  const connections = new Map([['harbour-schools.example', 'harbour-schools']]);
  expect(getConnectionForEmail(email, connections)).toBe(connection);
});

test.each([
  ['VELMORA', [true, false, false]],
  ['EV', [false, true, false]],
  ['SOLVANE', [false, false, true]],
  ['OTHER', [false, false, false]],
])('the BRAND %s sets the edition flags %j', (brand, flags) => {
  runtimeConfig.settings.BRAND = brand;
  // The flags are getters, so they must be read after `BRAND` is set.
  const { isVelmoraApp, isEVApp, isDoveruzUdu } = runtimeConfig;
  expect([isVelmoraApp, isEVApp, isDoveruzUdu]).toEqual(flags);
});

test("at an organisation's own URL, the global environment gets the organisation's connection and logout URL", async () => {
  vi.resetModules();
  const environment = { FORCE_LOGIN_CONNECTION: 'from-the-script', BRAND: 'EV' };
  vi.stubGlobal('environment', environment);
  const deployments = [
    {
      trelvo3: { url: 'https://check-in.a.example', connection: 'a' },
      webapp: { url: 'https://admin.a.example', connection: 'b' },
      logout: 'https://id.a.example/signed-out',
    },
  ];
  // Unlike `vi.mock`, `doMock` is not hoisted, so it can use the rows above and applies to the
  // import that follows.
  vi.doMock('./deployments', () => ({ deployments, emailConnections: new Map() }));
  vi.stubGlobal('location', { origin: 'https://check-in.a.example' });
  const { runtimeConfig: forced } = await import('.');
  expect(forced.settings).toBe(environment);
  // The connection is the administration app's "b", not the patient app's "a", and it replaces the
  // script's value. `BRAND` is left as it was.
  expect(environment).toEqual({
    BRAND: 'EV',
    FORCE_LOGIN_CONNECTION: 'b',
    FORCE_LOGOUT_REDIRECT: 'https://id.a.example/signed-out',
  });
});

test('guessTimeZone returns the time zone of the device', () => {
  // The test run has to set `TZ`, because an undefined value would not match.
  expect(guessTimeZone()).toBe(process.env.TZ);
});
