// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { routes } from '@/app/routes';
import { findRoute } from '@/core/routing';
import { inviteeVisits, memberVisits, signedOutVisits } from './visits';

test('every route in the route table is visited by a journey', () => {
  // `findRoute` gets the path without its query. The base address only serves to parse the
  // relative URL.
  const visited = [...signedOutVisits, ...inviteeVisits, ...memberVisits].map(
    ({ url }) => findRoute(routes, new URL(url, 'http://app').pathname)?.entry,
  );
  // Comparing paths instead of a count makes a failure name the unvisited routes.
  expect(routes.filter((route) => !visited.includes(route)).map(({ path }) => path)).toEqual([]);
});
