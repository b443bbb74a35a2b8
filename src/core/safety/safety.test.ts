/*
 * Pins down what the helpers for links, app paths, path segments, log addresses and merging return
 * for ordinary and for hostile input. The tables pair an input with its exact result, so they fail
 * both when a hostile value gets through and when a legitimate one is altered. Where a string
 * alone proves little, the test looks at the effect: the URL a parser makes of it, or the
 * prototype of a new object.
 */
import { expect, test } from 'vitest';
import { pathSegment, safeAppPath, safeHref, safeMerge, scrubAddress } from '.';

test.each([
  ['https://health.example/faq?lang=fr#top', 'https://health.example/faq?lang=fr#top'],
  ['HTTP://health.example', 'HTTP://health.example'],
  ['mailto:help@health.example', 'mailto:help@health.example'],
  ['tel:+15550100', 'tel:+15550100'],
  ['sms:811', 'sms:811'],
  ['/resources/4?tab=2', '/resources/4?tab=2'],
  ['Composition/12', 'Composition/12'],
  ['//evil.example/login', 'https://evil.example/login'],
  ['\\\\evil.example', 'https://evil.example/'],
  ['/\t/evil.example', 'https://evil.example/'],
  ['javascript:alert(1)', undefined],
  ['JaVaScRiPt:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['\u0001 javascript:alert(1)', undefined],
  ['javascript://health.example/%0aalert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['vbscript:x', undefined],
  ['blob:https://health.example/1', undefined],
  ['file:///etc/passwd', undefined],
  ['https://', undefined],
  ['', undefined],
  [null, undefined],
])('safeHref(%j) returns %j', (address, expected) => {
  expect(safeHref(address)).toBe(expected);
});

// "/.//evil.example" stays on the app's origin but is parsed to the path "//evil.example", so its
// leading slashes are reduced to one. The parser reads a backslash as a slash, which gives
// "/\\evil.example" another origin and leads to the fallback.
test.each([
  ['/selfcheck?jumpToTracker', '/selfcheck?jumpToTracker'],
  ['login', '/login'],
  ['/a/../home#top', '/home#top'],
  ['https://evil.example/home', '/home'],
  ['//evil.example', '/home'],
  ['/\\evil.example', '/home'],
  ['/\t/evil.example', '/home'],
  ['/.//evil.example', '/evil.example'],
  ['javascript:alert(1)', '/home'],
  ['', '/home'],
  [undefined, '/home'],
])('safeAppPath(%j) returns %j', (path, expected) => {
  // The fallback differs from the default "/", so that the test shows that the argument is used.
  expect(safeAppPath(path, '/home')).toBe(expected);
});

test.each([
  ['abc-1', 'abc-1'],
  ['../../v1/user/my', '..%2F..%2Fv1%2Fuser%2Fmy'],
  ['a?b#c', 'a%3Fb%23c'],
  [7, '7'],
])('pathSegment(%j) returns %j', (text, expected) => {
  expect(pathSegment(text)).toBe(expected);
});

test.each(['.', '..'])('pathSegment keeps the id %j from leaving its endpoint', (id) => {
  // ".." becomes "%252E%252E", which the parser keeps as an ordinary segment. Had it been
  // resolved, the path would be "/api/v1/".
  const { pathname } = new URL(`/api/v1/Task/${pathSegment(id)}`, 'https://api.example');
  // The final dot in the pattern demands a character after "Task/", because a resolved "." would
  // leave the path ending there.
  expect(pathname).toMatch(/^\/api\/v1\/Task\/./);
});

// The word "verify" after "token" stays readable, and the segment that follows it is hidden.
test.each([
  ['https://app.example/login#id_token=eyJhbGciOi.eyJzdWIi.c2ln', 'https://app.example/login'],
  ['/home?email=ana@health.example', '/home'],
  ['https://app.example/token/s3cr3t/confirm', 'https://app.example/token/[hidden]/confirm'],
  ['/api/v1/token/verify/s3cr3t', '/api/v1/token/verify/[hidden]'],
  ['/shortCode/AB12', '/shortCode/[hidden]'],
])('scrubAddress(%j) returns %j', (address, expected) => {
  expect(scrubAddress(address)).toBe(expected);
});

test('safeMerge merges objects key by key, and replaces arrays and other values', () => {
  const base = { palette: { main: 'blue', text: 'black' }, fonts: ['Lato', 'Arial'], size: 1 };
  // An undefined member doesn't override, so `size` stays 1.
  const overlay = { palette: { main: 'red' }, fonts: ['Noto'], size: undefined };

  expect(safeMerge(base, overlay, null)).toEqual({
    palette: { main: 'red', text: 'black' },
    fonts: ['Noto'],
    size: 1,
  });
  // Nested objects are merged into new ones too, so the base keeps its own palette.
  expect(base.palette.main).toBe('blue');
});

// These are JSON texts because `JSON.parse` creates an own key named "__proto__", whereas an
// object literal would set the prototype instead.
test.each([
  '{"__proto__": {"isAdmin": true}}',
  '{"constructor": {"prototype": {"isAdmin": true}}}',
  '{"theme": {"__proto__": {"isAdmin": true}}}',
])('safeMerge with %s changes no prototype', (hostile) => {
  const merged = safeMerge({ theme: {} }, JSON.parse(hostile));
  // A fresh object would inherit `isAdmin` if the merge had written to the shared prototype.
  expect(({} as { isAdmin?: boolean }).isAdmin).toBeUndefined();
  expect(merged).not.toHaveProperty('isAdmin');
  expect(merged.theme).not.toHaveProperty('isAdmin');
});
