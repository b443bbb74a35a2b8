/*
 * Checks that a target path survives the trip into a screen's URL and back, that unusable targets
 * are replaced by the self-assessment, and that the "later" parameter gets the right separator.
 */
import { expect, test } from 'vitest';
import { selfCheckConstants } from '@/vocabulary';
import {
  askLocationLater,
  locationScreenAddress,
  readLocationParams,
  SHARE_LOCATION_URL,
} from './locationAddresses';

const queryOf = (address: string) => address.slice(address.indexOf('?'));

test.each([
  '/action/a',
  '/action/a?from=/selfcheck&navigateTo=/recommendation',
  '/action/a?from=/updates%3Ffrom%3D/home%26page%3D2&navigateTo=/recommendation',
])('the URLs of both location screens keep the target %s', (target) => {
  // The trip is made twice, as in the app, where the parameters read by the first screen build the
  // address of the second.
  const share = locationScreenAddress(SHARE_LOCATION_URL, { target, isPostalCodeOnly: true });
  const params = readLocationParams(queryOf(share));
  expect(params).toEqual({ target, isPostalCodeOnly: true });
  expect(readLocationParams(queryOf(locationScreenAddress('/next', params)))).toEqual(params);
});

// `%252F%252F` turns into `//` only at the second decoding, so the path must be judged after it.
// `100%25` is already `100%` after the first, and the second must leave that as it is.
test.each([
  { query: '', target: selfCheckConstants.SELF_ASSESSMENT_LINK },
  { query: '?navigateTo=https://elsewhere.test', target: selfCheckConstants.SELF_ASSESSMENT_LINK },
  {
    query: '?navigateTo=%252F%252Felsewhere.test',
    target: selfCheckConstants.SELF_ASSESSMENT_LINK,
  },
  { query: '?navigateTo=/action/a?b=100%25', target: '/action/a?b=100%' },
])('the location screen opened with $query leads to $target', ({ query, target }) => {
  expect(readLocationParams(query).target).toBe(target);
});

test('askLocationLater adds its parameter to a path with or without a query', () => {
  expect(askLocationLater('/action/a')).toBe('/action/a?askLocationLater=true');
  expect(askLocationLater('/action/a?b=1')).toBe('/action/a?b=1&askLocationLater=true');
});
