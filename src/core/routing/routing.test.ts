/*
 * Checks how route paths with placeholders are expanded, matched against a URL, split into a
 * context and a remainder, and turned into new URLs. The later cases build on the earlier steps:
 * `contextAt` expands a path, matches it, splits the matched URL and hands the results to a
 * `RouteContext`. A fault in expansion or matching therefore also shows up in the tests further
 * down.
 */
import { expect, test } from 'vitest';
import { expandRoutePath, matchRoute, RouteContext, splitContextUrl } from '.';

const task = '/__route-patientTask-context__/edit';

test('expandRoutePath replaces a placeholder with each of its paths, in the order of routeScaffolds', () => {
  expect(expandRoutePath('/home')).toEqual(['/home']);
  expect(expandRoutePath('/__route-patient-context__')).toEqual([
    '/patient/:patientId(id)',
    '/relatedPerson/:relatedPersonId/patient/:patientId(id)',
    '/patient',
  ]);
  // The text after the placeholder, here "/edit", is kept on the expanded path. Index 5 pins the
  // order as well as the wording.
  const tasks = expandRoutePath(task);
  expect(tasks).toHaveLength(9);
  expect(tasks[5]).toBe(
    '/patient/carePlan/:carePlanId/overview/:planDefinitionId/task/:taskId/edit',
  );
});

// For `params`, undefined means no match, while an empty object means a match without parameters.
// A prefix match has to end at a segment boundary, so "/search" accepts "/search/x" but not
// "/searching". The malformed escape in "100%" must come back as it is instead of throwing.
test.each([
  { path: '/home', exact: true, at: '/HOME/', params: {} },
  { path: '/home', exact: true, at: '/home/extra', params: undefined },
  { path: '/search', exact: false, at: '/search/x', params: {} },
  { path: '/search', exact: false, at: '/searching', params: undefined },
  { path: '/updates/:id', exact: true, at: '/updates/a%20b', params: { id: 'a b' } },
  { path: '/updates/:id', exact: true, at: '/updates/100%', params: { id: '100%' } },
  {
    path: '/patient/:patientId(id)',
    exact: true,
    at: '/patient/ab-12',
    params: { patientId: 'ab-12' },
  },
  { path: '/patient/:patientId(id)', exact: true, at: '/patient/1234', params: undefined },
  {
    path: '/circus/:circusId(id)/bundle/:bundleId(id)?',
    exact: true,
    at: '/circus/health/bundle',
    params: { circusId: 'health' },
  },
])('matchRoute on $at with the pattern $path finds $params', ({ path, exact, at, params }) => {
  // `toEqual` ignores members that are undefined, so the row without a bundle id passes whether
  // `bundleId` is absent or undefined.
  expect(matchRoute([path], at, { exact })?.params).toEqual(params);
});

// The remainder is what follows the context in the URL. "/home" split at "/home" leaves an empty
// string. For "/", the context loses its trailing slash and becomes empty, and splitting "/" at an
// empty string gives one piece, so the remainder is undefined.
test.each([
  { url: '/home', path: '/home', split: { contextUrl: '/home', relativeUrl: '' } },
  { url: '/', path: '/', split: { contextUrl: '', relativeUrl: undefined } },
  { url: '/search/x', path: '/search', split: { contextUrl: '/search', relativeUrl: '/x' } },
  {
    url: '/patient/ab-12/task/t1/edit',
    path: task,
    split: { contextUrl: '/patient/ab-12/task/t1', relativeUrl: '/edit' },
  },
])('splitContextUrl splits $url after the context $split.contextUrl', ({ url, path, split }) => {
  expect(splitContextUrl(url, path)).toEqual(split);
});

/**
 * Splits `match.url` instead of the raw URL, so that the context and the match describe the same
 * text. It throws on a mismatch, so that a wrong path in a test doesn't go unnoticed.
 */
function contextAt(url: string, path: string) {
  const match = matchRoute(expandRoutePath(path), url);
  if (!match) throw new Error('no match');
  return new RouteContext({ match, ...splitContextUrl(match.url, path) });
}

test('RouteContext builds parent URLs, and URLs within the current context and other contexts', () => {
  const plain = contextAt('/a/b/c/', '/a/b/:id');
  expect([1, 2, 3, 4, 5].map((count) => plain.up(count))).toEqual(['/a/b', '/a', '', '', '/']);
  expect(contextAt('/', '/').context('composition/abc')).toBe('/composition/abc');

  const inTask = contextAt('/patient/ab-12/task/t1/edit', task);
  // The new part follows the context, so the "/edit" of the current page is dropped.
  expect(inTask.context('composition/c1')).toBe('/patient/ab-12/task/t1/composition/c1');
  expect(inTask.subContext('patient', 'tasks')).toBe('/patient/ab-12/tasks');
  // Without a patient in the current URL, the parameter's name between underscores takes the place
  // of the id.
  expect(plain.subContext('patient', 'tasks')).toBe('/patient/_patientId_/tasks');
  expect(plain.changeContext('circus', { circusId: 'health' })).toBe('/circus/health/');
  expect(() => plain.changeContext('circus', { circusId: '../x' })).toThrow();
});
