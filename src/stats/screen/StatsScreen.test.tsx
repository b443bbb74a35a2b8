/*
 * Tests the statistics screen in its three layouts, which the flags detailedStats and appUpgrade
 * select. Each test calls openStats, which renders the whole screen against a test backend and
 * returns ways to observe it, such as the requests for figures, the last analytics event, the
 * history and the store. The tests then act through the user interface and read tables, headings
 * and SVG attributes. Those about failures set faults on the backend and clear them before the
 * retry.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, test, vi } from 'vitest';
import { AnalyticsContext } from '@/core/analytics';
import { setPostalCode } from '@/state';
import { renderScreen } from '@/testing';
import { StatsScreen } from './StatsScreen';

type Options = NonNullable<Parameters<typeof renderScreen>[1]>;

/**
 * Takes prepare and state out of the options because both are merged with defaults below. Left in
 * the options spread at the end, they would replace those defaults.
 */
async function openStats(
  changed: Record<string, boolean>,
  { prepare, state, ...options }: Options = {},
) {
  // The defaults select the detailed layout with its map. A test names only the flags it changes,
  // which win because they are spread last.
  const appConfig = {
    features: { detailedStats: true, appUpgrade: true, statsMap: true, ...changed },
  };
  const logEvent = vi.fn();
  const view = await renderScreen(
    <AnalyticsContext value={{ logEvent }}>
      <StatsScreen />
    </AnalyticsContext>,
    {
      path: '/stats',
      state: { province: 'VM-GL', appConfig, ...state },
      // The backend serves the same configuration as the initial state, so loading it cannot
      // switch the layout during a test. The test's own prepare runs afterwards and can override
      // it.
      prepare(backend) {
        backend.data({ appConfig });
        prepare?.(backend);
      },
      ...options,
    },
  );
  // The layout is imported lazily, so the main element appears some time after the first render.
  await screen.findByRole('main');
  // A function, so that each call reads the requests made up to then. The same holds for
  // lastChange, which gives undefined before the first event.
  const queries = () =>
    view.backend
      .requests()
      .filter(({ path }) => path.endsWith('/statistics'))
      .map(({ query }) => query);
  return { ...view, queries, lastChange: () => logEvent.mock.lastCall };
}

/**
 * Gives the text of each body row by column. It reads all children of a row, so row headers count
 * as cells too.
 */
const rowsOf = (table: HTMLElement) =>
  [...table.querySelectorAll('tbody tr')].map((row) =>
    [...row.children].map((cell) => cell.textContent),
  );

describe('the detailed layout', () => {
  test('each statistics section logs its selected region, with null for the whole country', async () => {
    const { lastChange, queries } = await openStats({});
    expect(rowsOf(await screen.findByRole('table', { name: /for Velmora\.$/ }))).toHaveLength(6);
    expect(queries()).toContainEqual({
      brand: 'VELMORA',
      locale: 'en',
      country: 'Velmora',
      startDate: '2020-03-01',
    });

    // Both selects have the name Location, so only their order in the document tells them apart.
    const [summary, trend] = screen.getAllByRole('combobox', { name: 'Location' }) as [
      HTMLElement,
      HTMLElement,
    ];
    await userEvent.selectOptions(summary, 'Polar Coast');
    expect(rowsOf(await screen.findByRole('table', { name: /for Polar Coast\.$/ }))).toHaveLength(
      5,
    );
    // The trend section still shows the country, so the two sections hold their selections
    // separately.
    screen.getByRole('heading', { name: 'Daily change in total cases in Velmora' });

    await userEvent.selectOptions(summary, 'Velmora');
    expect(lastChange()).toEqual([
      'Stats Changed',
      {
        triggeredFrom: 'caseNumbersByLocation',
        from: { province: 'VM-PC' },
        to: { province: null },
      },
    ]);
    // Only the trend's event has a measure, and its previous province is null although the summary
    // has been changed in between.
    await userEvent.selectOptions(trend, 'Aurelle');
    expect(lastChange()?.[1]).toEqual({
      triggeredFrom: 'caseTrendsOverTime',
      from: { province: null, stat: 'cases' },
      to: { province: 'VM-AU', stat: 'cases' },
    });
  });

  test('the link to the trends tool has the health region of the stored postal code', async () => {
    const { store } = await openStats({ pulseBoard: true, statsMap: false });
    // The dispatch happens outside a user event, so act makes React apply it. The link may change
    // later still, hence the wait below.
    act(() => void store.dispatch(setPostalCode('G2A')));
    const link = screen.getByRole('link', { name: /follow PulseBoard/ });
    // The ampersand ends the number, so that a longer code such as 7031 would not match.
    await waitFor(() => expect(link.getAttribute('href')).toContain('HR=703&'));
  });

  test('a negative figure is 0 in the summary but unchanged in the table by location', async () => {
    // One negative, one positive and one missing figure, to cover the three cases in a single
    // reply.
    const statistics = { cases: -1200, active: 1200, deaths: null };
    const results = [
      null,
      { regionId: 'VM-EV', statistics },
      { regionId: 'Repatriated', statistics },
    ];
    await openStats(
      {},
      {
        prepare: (backend) =>
          backend.faults([{ path: '/statistics', status: 200, body: { results } }]),
      },
    );
    expect(rowsOf(await screen.findByRole('table', { name: /^Summary/ }))).toEqual([
      ['Total cases', '0', '+0'],
      ['Active cases', '1,200', ''],
      ['Deaths', '0', '+0'],
    ]);
    const name = 'Table: Total cases by province or territory';
    // This table keeps the minus sign and has no thousands separator, unlike the summary. The
    // result with the id Repatriated gets no row here.
    await userEvent.click(screen.getByRole('button', { name }));
    await waitFor(() =>
      expect(rowsOf(screen.getByRole('region', { name }))).toEqual([['Estrevale', '-1200']]),
    );
    // Hatched, like a region without a figure. Without a fill it would be black.
    expect(document.querySelector('[data-region="VM-EV"]')?.getAttribute('fill')).toBe(
      'url(#noFigure)',
    );
  });

  test('the statistics screen shows no date and offers a retry after an invalid reply', async () => {
    const { backend } = await openStats(
      { statsMap: false },
      {
        // The status is 200, so the request itself succeeds and the error has to come from the
        // shape of the body.
        prepare: ({ faults }) =>
          faults([{ path: '/statistics', status: 200, body: { results: 7 } }]),
      },
    );
    const retry = await screen.findByRole('button', { name: 'Try again' });
    expect(screen.queryByText(/Last updated/)).toBeNull();
    expect(screen.queryByText('Current situation across Velmora')).toBeNull();

    // The fault must be cleared before the click, or the retry would get the invalid body again.
    backend.faults([]);
    await userEvent.click(retry);
    await screen.findByText(/Last updated/);
    await screen.findByRole('cell', { name: 'Recovered' });
    expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  });
});

describe('the legacy layout', () => {
  const legacy = { appUpgrade: false };
  // Waits for the row header, since rows appear once their data has loaded, and returns the whole
  // row for clicks and text.
  const row = async (name: string) =>
    (await screen.findByRole('rowheader', { name })).closest('tr') as HTMLElement;

  test('the statistics URL keeps the health region when only the measure changes', async () => {
    const path = '/stats?healthRegion=503&province=VM-EV';
    const { history, lastChange, queries } = await openStats(legacy, { path });
    await userEvent.click(await row('Deaths'));
    expect(history.location.search).toBe('?healthRegion=503&province=VM-EV&stat=deaths');
    // The health region must also reach the request for figures, not just stay in the URL.
    expect(queries()).toContainEqual(expect.objectContaining({ healthRegion: '503' }));
    await screen.findByText(/^Health region: \w/);

    await userEvent.click(await row('Deaths'));
    expect(history.index).toBe(2);

    await userEvent.click(await row('Velmora'));
    expect(history.location.search).toBe('?stat=deaths');
    // This layout logs the country by its name, where the detailed layout logs null.
    expect(lastChange()?.[1]).toEqual({
      triggeredFrom: 'situationTable',
      from: { stat: 'deaths', province: 'VM-EV', healthRegion: '503' },
      to: { stat: 'deaths', province: 'Velmora', healthRegion: '503' },
    });
  });

  test('the table sorts regions from east to west; the map draws the selected region last', async () => {
    await openStats(legacy, { path: '/stats?province=VM-MR&stat=deaths' });
    await Promise.all([row('Velmora'), row('Marsolle')]);
    const names = rowsOf(screen.getByRole('table', { name: /^Deaths by/ })).map(([name]) => name);
    // The first name and the last three are enough to show the direction, and that travellers and
    // the country come after the regions.
    expect([names[0], ...names.slice(-3)]).toEqual([
      'Halden and Isles',
      'Polar Coast',
      'Repatriated Travellers',
      'Velmora',
    ]);
    // SVG paints later elements over earlier ones. The selected region comes last so that its
    // neighbours do not cover its border, and only the callout lies above it.
    const painted = [...document.querySelectorAll('#mapGroup > g')].map(({ id }) => id);
    expect(painted.slice(-2)).toEqual(['VM-MR', 'callout']);
    const marsolle = screen.getByRole('img', { name: 'Marsolle: 0 Deaths.' });
    expect(marsolle.firstElementChild?.getAttribute('fill')).toBe('#dcdfe6');
  });

  test('an area whose figures cannot be loaded offers a retry', async () => {
    const { backend } = await openStats(legacy, { path: '/stats?province=VM' });
    screen.getByRole('heading', { name: 'Total cases in Velmora' });
    await Promise.all([row('Deaths'), row('Aurelle')]);
    // Set only after the first figures have loaded, so that the request for Aurelle is the one
    // that fails.
    backend.faults([{ path: '/statistics', status: 500 }]);
    await userEvent.click(await row('Aurelle'));
    const retry = await screen.findByRole('button', { name: 'Try again' });
    // The figures of the previous area must not stay on show under the new one.
    expect(screen.queryByRole('rowheader', { name: 'Deaths' })).toBeNull();

    backend.faults([]);
    await userEvent.click(retry);
    await row('Deaths');
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
  });

  test('the heading shows an unknown measure and area of the URL, and the map is white', async () => {
    // JavaScript objects inherit members with these two names, so a plain property lookup would
    // find a function instead of nothing. The test requires them to be treated as unknown and
    // shown as they stand.
    await openStats(legacy, { path: '/stats?province=constructor&stat=toString' });
    screen.getByRole('heading', { name: 'toString in constructor' });
    expect((await row('Aurelle')).textContent).toBe('Aurelle');
    expect(document.querySelectorAll('#mapGroup path[fill="white"]')).toHaveLength(13);
  });
});

describe('the published statistics', () => {
  const published = { detailedStats: false };
  // The first heading at this level is the name of the open area, and the others are item titles
  // in the order shown.
  const headings = () =>
    within(screen.getByRole('main'))
      .getAllByRole('heading', { level: 2 })
      .map(({ textContent }) => textContent);

  test('each statistics tab sorts its items by priority; only the country’s has items for all regions', async () => {
    await openStats(published);
    // The country's tab is the default until the region's items arrive, so the headings can change
    // once before they match.
    await waitFor(() =>
      expect(headings()).toEqual([
        'Grand Lakes',
        'More cases around Lakeport',
        'COVID-19 in Grand Lakes this week',
      ]),
    );
    // Both lists are loaded by now, so the headings are checked at once, without a wait.
    await userEvent.click(screen.getByRole('tab', { name: 'Velmora' }));
    expect(headings()).toEqual([
      'Velmora',
      'Fewer people are in hospital',
      'COVID-19 in Velmora this week',
      'How cases are counted',
    ]);
  });

  test('the statistics of a region without its own items show the country’s items, without tabs', async () => {
    await openStats(published, { state: { province: 'VM-AU' } });
    await screen.findByText('How cases are counted');
    // No item of the region's own remains after duplicates are dropped, so the default tab is the
    // country and the list of tabs is empty.
    await waitFor(() => expect(headings()[0]).toBe('Velmora'));
    expect(screen.queryByRole('tab', { name: 'Aurelle' })).toBeNull();
  });

  test('the province’s edition shows all its statistics items below a banner, without tabs', async () => {
    const { backend } = await openStats(published, { brand: 'EV', state: { province: 'VM-EV' } });
    await screen.findByText(/^Last Updated/);
    // The item shared by all regions appears here because the country's list is not loaded in this
    // edition, so nothing is dropped as a duplicate.
    expect(headings()).toEqual(
      expect.arrayContaining(['COVID-19 in Estrevale this week', 'How cases are counted']),
    );
    expect(screen.queryByRole('tab', { name: 'Velmora' })).toBeNull();
    const asked = backend.requests().filter(({ query }) => query.screen === 'status');
    expect(asked.map(({ query }) => query.region)).not.toContain('VM');
  });
});
