import { expect, test } from 'vitest';
import { selfCheckConstants } from '@/vocabulary';
import {
  askLocationLater,
  locationScreenAddress,
  readPassage,
  SHARE_LOCATION_URL,
} from './locationAddresses';

const queryOf = (address: string) => address.slice(address.indexOf('?'));

test.each([
  '/action/a',
  '/action/a?from=/selfcheck&navigateTo=/recommendation',
  '/action/a?from=/updates%3Ffrom%3D/home%26page%3D2&navigateTo=/recommendation',
])('the way back to %s outlives both location screens', (target) => {
  const share = locationScreenAddress(SHARE_LOCATION_URL, { target, isPostalCodeOnly: true });
  const passage = readPassage(queryOf(share));
  expect(passage).toEqual({ target, isPostalCodeOnly: true });
  expect(readPassage(queryOf(locationScreenAddress('/next', passage)))).toEqual(passage);
});

test.each([
  { query: '', target: selfCheckConstants.SELF_ASSESSMENT_LINK },
  { query: '?navigateTo=https://elsewhere.test', target: selfCheckConstants.SELF_ASSESSMENT_LINK },
  {
    query: '?navigateTo=%252F%252Felsewhere.test',
    target: selfCheckConstants.SELF_ASSESSMENT_LINK,
  },
  { query: '?navigateTo=/action/a?b=100%25', target: '/action/a?b=100%' },
])('the address "$query" leads to $target', ({ query, target }) => {
  expect(readPassage(query).target).toBe(target);
});

test('asking later is said in the query, whether there is one or not', () => {
  expect(askLocationLater('/action/a')).toBe('/action/a?askLocationLater=true');
  expect(askLocationLater('/action/a?b=1')).toBe('/action/a?b=1&askLocationLater=true');
});
