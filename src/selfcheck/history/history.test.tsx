/*
 * Tests the summary card and the history screen with check-ins that are spread over the store, the
 * query cache and a test backend. `deviceAfter` sets up all three: the index goes into the state,
 * every response into the backend, and only some responses into the cache. The tests then vary
 * what the cache lacks and what the backend knows or refuses. Those that need other backend data
 * run the shared `prepare` first and set their own afterwards, so the order of the two calls
 * matters.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { deviceInfo } from '@/core/native';
import { extendQueryClient, queryClient } from '@/core/query';
import {
  type CheckIn,
  renderRoute,
  renderScreen,
  type TestBackend,
  trackerHistory,
} from '@/testing';
import { SymptomSummaryCard } from './summary/SymptomSummaryCard';

/**
 * Returns the render options for a device with these check-ins. Its cache lacks the first
 * `lostCount` responses.
 */
function deviceAfter(checkIns: CheckIn[], lostCount = 0) {
  const { questionnaire, responses, responseIndex } = trackerHistory(checkIns);
  const prepare = (backend: TestBackend) => {
    const client = extendQueryClient(queryClient);
    // Only the cache loses the first responses. The state's index still lists them, which is what
    // makes the screen look for them.
    for (const resource of [questionnaire, ...responses.slice(lostCount)])
      client.writeResource(resource);
    const device = deviceInfo.info.uuid ?? '';
    // The backend gets the lost responses too, so they can be fetched unless a test replaces this
    // data.
    backend.data({ responses: responses.map((resource) => ({ device, resource })) });
  };
  return { state: { responseIndex }, prepare };
}

/**
 * The text of all table cells in document order, so one comparison covers content, order and
 * absence of further rows.
 */
const cells = () => screen.queryAllByRole('cell').map(({ textContent }) => textContent);

test.each([true, false])(
  'the summary lists the symptoms of the newest check-in, with appUpgrade %s',
  async (appUpgrade) => {
    // The older check-in has a symptom of its own, which must not turn up among the cells below.
    const { state, prepare } = deviceAfter([
      { daysAgo: 1, tiredness: 'severe' },
      {
        daysAgo: 0,
        cough: 'mild',
        temperature: [37.5, 'C'],
        others: ['chills'],
        testResult: 'positive',
      },
    ]);
    const appConfig = { features: { appUpgrade } };
    await renderScreen(<SymptomSummaryCard showTestResult />, {
      locale: 'fr',
      state: { ...state, appConfig },
      prepare(backend) {
        prepare(backend);
        backend.data({ appConfig });
      },
    });
    // Formatted at run time, because the check-in is dated relative to today.
    const today = new Date().toLocaleDateString('fr', {
      year: 'numeric',
      month: 'short',
      day: '2-digit',
    });
    await screen.findByText('Votre dernier bilan');
    expect(cells()).toEqual([
      'Cough',
      'Mild',
      'Temperature',
      '37,5 °C',
      'Chills',
      '',
      today,
      'Positif',
    ]);
    // The cells are the same in both layouts. Only this heading depends on the flag.
    expect(screen.queryByText('Résultat déclaré') !== null).toBe(appUpgrade);
  },
);

test('the summary of a check-in without symptoms shows a notice instead of a table', async () => {
  // The negative result adds no cells either, since `showTestResult` is not set.
  await renderScreen(<SymptomSummaryCard />, deviceAfter([{ daysAgo: 0, testResult: 'negative' }]));
  await screen.findByText('You reported not having any symptoms');
  expect(cells()).toEqual([]);
});

/**
 * Oldest first, so a `lostCount` of 1 removes the severe cough and 2 removes both check-ins.
 */
const checkIns: CheckIn[] = [{ daysAgo: 1, cough: 'severe' }, { daysAgo: 0 }];

test('a response that is missing from the cache is fetched once and then shown', async () => {
  const { backend } = await renderRoute('/selfcheck/history', deviceAfter(checkIns, 1));
  // Matches only the end of the name, since the date in front changes from day to day.
  await screen.findByRole('img', { name: /: Cough Severe$/ });
  const searches = backend.requests().filter(({ path }) => path.endsWith('/ombrivo/response'));
  // One search, for the lost response alone: the cached one must not be requested.
  expect(searches.map(({ query }) => query)).toEqual([
    { _id: 'sample-check-in-1', deviceId: deviceInfo.info.uuid },
  ]);
});

test('without the newest check-in, which was never reported, the history shows the older ones', async () => {
  const { state, prepare } = deviceAfter(checkIns, 2);
  // The backend knows only the older check-in, so the newest one is neither in the cache nor
  // there.
  const reported = trackerHistory(checkIns).responses.slice(0, 1);
  await renderRoute('/selfcheck/history', {
    state,
    prepare(backend) {
      prepare(backend);
      const device = deviceInfo.info.uuid ?? '';
      backend.data({ responses: reported.map((resource) => ({ device, resource })) });
    },
  });
  await screen.findByRole('img', { name: /: Cough Severe$/ });
});

test('the history says so when none of its check-ins can be found', async () => {
  const { state, prepare } = deviceAfter(checkIns, 2);
  await renderRoute('/selfcheck/history', {
    state,
    prepare(backend) {
      prepare(backend);
      // With an empty cache as well, the index is all that is left of the check-ins.
      backend.data({ responses: [] });
    },
  });
  await screen.findByText(/Some of your entries can’t be loaded/);
});

test('the history offers a retry when missing responses cannot be fetched', async () => {
  const { state, prepare } = deviceAfter(checkIns, 2);
  const { backend } = await renderRoute('/selfcheck/history', {
    state,
    prepare(backend) {
      prepare(backend);
      backend.faults([{ path: 'ombrivo/response', status: 500 }]);
    },
  });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The fault must be gone before the click, or the retry would fail as well.
  backend.faults([]);
  fireEvent.click(retry);
  await screen.findByRole('img', { name: /: Cough Severe$/ });
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
