/*
 * Passes query strings through `readActionQuery` and `nextAddress` together and compares the
 * resulting address.
 */
import { expect, test } from 'vitest';
import { nextAddress, readActionQuery } from './actionAddress';

// Each row holds the query, the audience tags and the expected address. The audience is added only
// when there is a `from`. `/x%3Fb=2` is decoded to `/x?b=2`, which already has a "?", so
// `actionId` follows after "&". Addresses outside the app are dropped, which leaves `from` or "/".
test.each<[string, string[], string]>([
  ['', ['a'], '/'],
  ['from=/home', ['a'], '/home'],
  [
    'navigateTo=/recommendation&from=/home',
    ['a', 'b'],
    '/recommendation?actionId=ID&from=/home&audience=a&audience=b',
  ],
  ['navigateTo=/recommendation&from=/home', [], '/recommendation?actionId=ID&from=/home'],
  ['navigateTo=/recommendation', ['a'], '/recommendation?actionId=ID'],
  ['navigateTo=/x&incognito=1', [], '/x?actionId=ID&incognito=true'],
  ['navigateTo=/x&incognito=', [], '/x?actionId=ID'],
  ['navigateTo=/x%3Fb=2', [], '/x?b=2&actionId=ID'],
  // An encoded "&" or "#" inside `from` stays encoded, so that it adds no parameters to the URL.
  [
    'navigateTo=/x&from=/a%3Fb=1%26audience=red%23c',
    ['green'],
    '/x?actionId=ID&from=/a?b=1%26audience=red%23c&audience=green',
  ],
  ['navigateTo=https://evil.example&from=/home', ['a'], '/home'],
  ['navigateTo=//evil.example', [], '/'],
  ['from=javascript:alert(1)', [], '/'],
])('nextAddress for the query "?%s" and the result tags %j is %s', (query, audience, address) => {
  expect(nextAddress('ID', readActionQuery(`?${query}`), audience)).toBe(address);
});
