/*
 * Tests the vaccine pages mostly through their routes: the feature gate, the hub, the result
 * screens, the FAQ, the regional guidance and the clinics. Each route test opens a path with its
 * own stored state, backend data and faults, then checks what a user would see. For a retry, the
 * fault must be gone before "Try again" is pressed, either because the test clears it or because
 * `times: 1` uses it up. Checks that something is absent come after a wait for other content,
 * since they would also pass on a page that is still empty.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { analyticsClient } from '@/core/analytics';
import { renderRoute } from '@/testing';
import { selfCheckConstants } from '@/vocabulary';
import { tierPicture } from './results/tierPicture';
import { vaccineTierCode } from './vaccineScreeningAudience';

const { VACCINE_NAME_SYNC_CODE, VACCINE_DOSE_DATE_SYNC_CODE, VACCINE_COMPLETION_DATE_SYNC_CODE } =
  selfCheckConstants;
const tier2 = 'vaccine:screening:tier2';
const severe = 'vaccine:adverseEvents:severe';

/**
 * Waits for the button to appear, and fails if several buttons have the name.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

async function search(postalCode: string) {
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: postalCode } });
  await press('Search');
}

// The code is the last part of the first screening tag: a bare "vaccine:screening" yields
// "screening", which matches no tier picture, and tier2 wins over the tier1 that follows it.
// "tier1-tierN" contains two picture keys, and tierN wins because tierPicture tries it first.
test.each([
  { audience: ['everyone'], code: null, picture: 'screening' },
  { audience: ['vaccine:screening'], code: 'screening', picture: 'screening' },
  { audience: ['vaccine:screening:unknown'], code: 'unknown', picture: 'screening' },
  { audience: ['web', tier2, 'vaccine:screening:tier1'], code: 'tier2', picture: 'tier2' },
  { audience: ['vaccine:screening:tier1-tierN'], code: 'tier1-tierN', picture: 'tierN' },
])('the tags $audience give the tier $code and image $picture', ({ audience, code, picture }) => {
  expect(vaccineTierCode(audience)).toBe(code);
  // The pictures are imported with `?no-inline`, so the result is a URL that contains the file
  // name rather than inlined image data.
  expect(tierPicture(audience)).toContain(`/${picture}.svg`);
});

// Missing features, a feature set to false and an unrelated feature set to true all have to count
// as off.
test.each([
  { path: '/vaccines', features: {} },
  { path: '/vaccines/faq', features: { vaccinesPOC: false } },
  { path: '/vaccines/regionalInfo', features: { appUpgrade: true } },
  { path: '/vaccines/screeningResult', features: {} },
])('$path redirects to the home screen if features are $features', async ({ path, features }) => {
  const { history } = await renderRoute(path, {
    prepare: ({ data }) => data({ appConfig: { features } }),
  });
  await waitFor(() => expect(history.location.pathname).toBe('/home'));
});

test('the vaccine hub offers a retry when the app’s features cannot be loaded', async () => {
  const { backend } = await renderRoute('/vaccines', {
    prepare: ({ faults }) => faults([{ path: 'appConfig', status: 503 }]),
  });
  await screen.findByText(/vaccine pages can’t be loaded/);
  backend.faults([]);
  await press('Try again');
  await screen.findByText('Vaccine Resources');
});

/**
 * `day` sets both the time of the fact and the questionnaire response it belongs to, so facts with
 * the same day come from the same response. It must be a single digit, because a 0 is put in front
 * of it.
 */
const fact = (code: string, value: unknown, day: number) => ({
  linkId: code,
  syncId: [{ code }],
  data: { value },
  assertedDate: `2021-04-0${day}T12:00:00Z`,
  questionnaireResponse: { reference: `QuestionnaireResponse/${day}` },
});
const vaccine = fact(VACCINE_NAME_SYNC_CODE, { code: 'c', display: 'Corvelis' }, 2);
const dose = fact(VACCINE_DOSE_DATE_SYNC_CODE, '2021-03-01', 2);
const completion = (day: number) => fact(VACCINE_COMPLETION_DATE_SYNC_CODE, '2021-03-22', day);

// In the first case the completion belongs to the same response as the dose, so its date, March
// 22, is shown. In the second it belongs to the older response of day 1 and must not count,
// although March 22 is later than the dose date of day 2. In the third no vaccine name is known,
// so the title uses the general "COVID-19".
test.each([
  {
    facts: [vaccine, dose, completion(2)],
    title: 'You have completed all required doses for the Corvelis vaccine',
    date: 'March 22, 2021',
  },
  {
    facts: [fact(VACCINE_DOSE_DATE_SYNC_CODE, '2021-02-01', 1), completion(1), vaccine, dose],
    title: 'You have received the Corvelis vaccine',
    date: 'March 1, 2021',
  },
  { facts: [dose], title: 'You have received the COVID-19 vaccine', date: 'March 1, 2021' },
])('the vaccine status card says $title as of $date', async ({ facts, title, date }) => {
  await renderRoute('/vaccines', { state: { facts } });
  // The heading must not lie inside a link.
  expect((await screen.findByRole('heading', { name: title })).closest('a')).toBeNull();
  expect(screen.getByText(/As of/).textContent).toBe(`As of ${date}`);
});

test('the vaccine hub shows no vaccine status without a dose date', async () => {
  await renderRoute('/vaccines', { state: { facts: [vaccine] } });
  await screen.findByText(/Booking is now open/);
  expect(screen.queryByText('Your status')).toBeNull();
});

// Both screens get the same two tags, and each has to pick the feed item for its own kind of tag.
test.each([
  { path: 'screeningResult', result: 'You are in the Priority 2 group' },
  { path: 'adverseEventsResult', result: 'Get medical advice now' },
])('the screen $path offers a retry when its feed cannot be loaded', async ({ path, result }) => {
  const { backend } = await renderRoute(`/vaccines/${path}`, {
    state: { audience: [tier2, severe] },
    prepare: ({ faults }) => faults([{ path: 'feed-items', status: 503 }]),
  });
  await screen.findByText(/can’t be loaded right now/);
  backend.faults([]);
  await press('Try again');
  await screen.findByText(result);
});

// Both cases store a tier2 tag. In the first, the URL says `incognito` and has no `audience`, and
// the stored tag must not lead to a group. In the second, a screening tag must not lead to advice
// about adverse events.
test.each(['screeningResult?incognito=true', 'adverseEventsResult'])(
  '/vaccines/%s redirects to the hub when no feed item matches',
  async (path) => {
    const { history } = await renderRoute(`/vaccines/${path}`, { state: { audience: [tier2] } });
    await waitFor(() => expect(history.location.pathname).toBe('/vaccines'));
  },
);

test('opening and closing an FAQ question each log an event', async () => {
  await renderRoute('/vaccines/faq');
  await screen.findByRole('link', { name: 'Complete questionnaire' });
  // The spy starts once the page is ready, so events logged while it was opening are not counted.
  const track = vi.spyOn(analyticsClient, 'track');
  await press('What does it cost?');
  await press('What does it cost?');
  // Before the first event, `match` returns null and the length check throws, which makes
  // `waitFor` try again.
  await waitFor(() =>
    expect(JSON.stringify(track.mock.calls).match(/Vaccine FAQ Section Viewed/g)).toHaveLength(2),
  );
  expect(screen.queryByRole('tab')).toBeNull();
});

test('the regional guidance offers a retry after a failure, and ignores late replies', async () => {
  const { backend } = await renderRoute('/vaccines/regionalInfo');
  const lookups = () => backend.requests().filter(({ path }) => path.includes('postalCode'));
  // The fault is used up by the first lookup, so the retry gets the backend's regular reply.
  backend.faults([{ path: 'postalCodeAudience', status: 500, times: 1 }]);
  await search('Z9Z');
  await screen.findByText(/can’t be looked up/);
  expect(screen.queryByText(/search result/)).toBeNull();
  await press('Try again');
  // The retry for Z9Z is answered with 404, as the list of statuses below shows. An unknown postal
  // code thus counts as a search with no results, not as a failure.
  await screen.findByText('0 search results');

  backend.faults([{ path: 'postalCodeAudience', delayMs: 500, times: 1 }]);
  await search('G1A');
  // The third request is the delayed one for G1A. It must be under way before the next search
  // starts, or there would be no late reply to ignore.
  await waitFor(() => expect(lookups()).toHaveLength(3));
  await search('V1A');
  // Waits for all four replies, the delayed one included. Otherwise the last check could pass just
  // because the reply for G1A had not arrived yet.
  await waitFor(() => expect(lookups().map(({ status }) => status)).toEqual([500, 404, 200, 200]));
  await screen.findByText('Getting vaccinated in Estrevale');
  expect(screen.queryByText(/in Grand Lakes$/)).toBeNull();
});

// The postal code area G0A lies at 45.2° N, 79.5° W.
const clinic = (name: string, metresNorth?: number) => ({
  resourceType: 'Location',
  id: name,
  name,
  address: { line: ['1 Main Street', 'Unit 2'], city: 'Lakeport' },
  position: metresNorth && { latitude: 45.2 + metresNorth / 111_194.9, longitude: -79.5 },
});

test('the clinic search sorts by distance and leaves out clinics without a position', async () => {
  // "Mobile" has no position, so three of the four clinics remain. 1240 m rounds to 1.2 km and
  // 1251 m to 1.3 km. Z and A are equally far away and keep the order of the reply, so Z stays
  // ahead of A. The name "<b>" has to appear as text, not act as markup.
  const locations = [clinic('Z', 1251), clinic('Mobile'), clinic('A', 1251), clinic('<b>', 1240)];
  await renderRoute('/vaccines/appointments/locations?postalCode=G0A', {
    prepare: ({ data }) => data({ locations }),
  });
  await screen.findByText('3 search results');
  // The text of an item runs together without separators. The list shows the first address line
  // and the city, but not "Unit 2".
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual([
    '<b>Distance: 1.2 km1 Main Street Lakeport',
    'ZDistance: 1.3 km1 Main Street Lakeport',
    'ADistance: 1.3 km1 Main Street Lakeport',
  ]);
});

// Besides the failed request, these are replies of the wrong shape: an `entry` that is no array,
// entries without usable clinics, and coordinates given as strings instead of numbers.
test.each([
  { status: 404 },
  { body: { entry: 'none' } },
  { body: { entry: [null, { resource: {} }] } },
  { path: 'postalCodeCoordinates', body: { coordinates: { latitude: '45', longitude: '-79' } } },
])('the clinic search shows an error message for the reply %j', async (fault) => {
  await renderRoute('/vaccines/appointments/locations?postalCode=G0A', {
    // `fault` is spread last, so the case with its own `path` moves the fault from the clinic list
    // to the lookup of the coordinates.
    prepare: ({ faults }) => faults([{ path: 'vaccine/locations', ...fault }]),
  });
  await screen.findByText(/clinics can’t be loaded/);
});

test('a clinic’s page offers a retry, and no booking button without a booking URL', async () => {
  await renderRoute('/vaccines/appointments/location/A', {
    prepare({ data, faults }) {
      data({ locations: [clinic('A')] });
      faults([{ path: 'vaccine/location/', status: 500, times: 1 }]);
    },
  });
  await press('Try again');
  // The clinic's own page also shows the second address line, which the search results leave out.
  await screen.findByText('Unit 2');
  // The clinic made by `clinic` has no booking URL, so no button may appear even though the rest
  // of the page has loaded.
  expect(screen.queryByText('Book an appointment')).toBeNull();
});

// An unknown id has to end in the not-found notice, in contrast to the failed request above, which
// offers a retry.
test('the page of an unknown clinic shows the not-found notice', async () => {
  await renderRoute('/vaccines/appointments/location/gone');
  await screen.findByRole('img', { name: /Page Not Found/ });
});
