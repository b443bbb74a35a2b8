/*
 * Checks which addresses become an app path, a web link or nothing, including look-alikes that
 * contain a known domain only in the query, the path or a script.
 */
import { expect, test } from 'vitest';
import { readDeepLink } from './readDeepLink';

/**
 * `APP_ID` has a capital letter while the tested addresses are in lower case, and `KIVO_URL` has a
 * path, so the rows also cover the normalising of both settings.
 */
const settings = {
  APP_ID: 'example.Velmora.companion',
  BRANCHIO_DOMAIN: 'velmora.app.link',
  KIVO_URL: 'https://kivo.example/plans',
};

test.each([
  ['https://velmora.app.link/home', { kind: 'app', path: '/home' }],
  ['https://velmora.app.link//elsewhere.example/x', { kind: 'app', path: '/elsewhere.example/x' }],
  ['https://velmora.app.link', undefined],
  ['https://elsewhere.example/?velmora.app.link/home', undefined],
  [
    'example.velmora.companion://login?a=b#id_token=c',
    { kind: 'app', path: '/login?a=b#id_token=c' },
  ],
  ['example.velmora.companion.elsewhere://login', undefined],
  ['https://kivo.example/plans/7', { kind: 'web', url: 'https://kivo.example/plans/7' }],
  ['https://elsewhere.example/https://kivo.example/plans', undefined],
  ['javascript:alert("https://kivo.example/plans")', undefined],
  ['not an address', undefined],
])('readDeepLink parses %s as %o', (address, place) => {
  expect(readDeepLink(address, settings)).toEqual(place);
});

test('readDeepLink ignores links of a domain whose setting is missing', () => {
  expect(readDeepLink('https://velmora.app.link/home', {})).toBeUndefined();
});
