/*
 * Drives the statistics screen through refreshes, failures, map zoom, charts, a focused link and
 * the legacy layout. Tests that need known figures publish them through the backend double and
 * then look for those numbers in the summary, map, chart or tables. New figures have to be
 * published before the refresh that should fetch them. Requests for the country and for the
 * regions can succeed or fail apart from one another, so several checks compare the two parts of
 * the screen.
 */
import type { Page, Route } from 'playwright-core';
import { statistics } from '../backend/data/statistics';
import { expect, expectAccessible, openApp, test } from './support/journey';

const narrow = { width: 320, height: 700 };

const summary = (page: Page) => page.getByRole('table', { name: /^Summary of all/ });
const chartOf = (page: Page) => page.locator('svg:has(#tooltipGroup)');

/**
 * Reads the number between the brackets, so a transform ending in scale(1.5) gives 1.5. Without an
 * attribute or a scale the result is NaN, which fails the comparisons and makes a poll try again.
 */
async function scaleOfMap(page: Page): Promise<number> {
  const transform = await page.locator('#provinceGroup').getAttribute('transform');
  return Number(/scale\((.+)\)/.exec(transform ?? '')?.[1]);
}

test('the statistics can be refreshed, and still show when the server is down', async ({
  page,
  backend,
}) => {
  await page.setViewportSize(narrow);
  await openApp(page, '/stats');
  await expect(summary(page).locator('tbody tr')).toHaveCount(6);
  await expect(page.locator('#provinceGroup path[fill]')).toHaveCount(13);
  await expectAccessible(page);

  const requests = () => backend.requests().filter(({ query }) => query.province === '*').length;
  const before = requests();
  // The figures change after the first load, so 1,234,567 can only appear through a refresh.
  backend.data({
    statistics: statistics().map((area) => ({
      ...area,
      statistics: { ...area.statistics, cases: 1_234_567 },
    })),
  });
  await page.getByRole('button', { name: 'Refresh statistics' }).dblclick();
  await expect(summary(page)).toContainText('1,234,567');
  // A double click is two refreshes, and both must reach the server: the second is not swallowed
  // by the first.
  await expect.poll(requests).toBe(before + 2);

  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(summary(page)).toBeHidden();
  // Waits for the home screen's code. If it were still loading when the server stops, the app would
  // reload.
  await expect(page.getByRole('tab', { name: 'Archive' })).toBeVisible();
  await backend.stop();
  await page.goBack();
  // The server is down, so these figures come from what the app has kept.
  await expect(summary(page)).toContainText('1,234,567');
  await expect(page.locator('#valueLabelGroup')).toContainText('1234567');
  // Leaves the backend running, as the test found it.
  await backend.start();
});

test('the statistics refresh despite a request that hangs, and older figures keep their date', async ({
  page,
  backend,
}) => {
  // The figure and the year identify a publication: 1,000,002 belongs to 2032, for example. A
  // mismatch on screen shows which request the part came from.
  const publish = (cases: number, year: number) =>
    backend.data({
      statistics: statistics().map((area) => ({
        ...area,
        lastUpdated: `${year}-01-02T12:00:00Z`,
        statistics: { ...area.statistics, cases },
      })),
    });
  // The country's request has no province parameter, which sets it apart from the one for the
  // regions.
  const isForCountry = ({ pathname, searchParams }: URL) =>
    pathname.endsWith('/statistics') && !searchParams.has('province');
  const refresh = page.getByRole('button', { name: 'Refresh statistics' });
  const date = page.getByText(/^Last updated/);
  const regions = page.getByRole('region', { name: /^Table: Total cases by/ });

  publish(1_000_001, 2031);
  await openApp(page, '/stats');
  await expect(summary(page)).toContainText('1,000,001');
  await page.getByRole('button', { name: /^Table: Total cases by/ }).click();

  publish(1_000_002, 2032);
  // The handler just passes the route to the promise, so the request stays open until the test
  // answers it. It applies once, and the next refresh gets through.
  const hanging = new Promise<Route>((resolve) => page.route(isForCountry, resolve, { times: 1 }));
  await refresh.click();
  await expect(regions).toContainText('1000002');
  // The regions already show the new figures, but the date stays with the older country figures.
  await expect(date).toContainText('2031');

  publish(1_000_003, 2033);
  await refresh.click();
  await expect(summary(page)).toContainText('1,000,003');
  await expect(date).toContainText('2033');
  const results = [{ regionId: 'Velmora', statistics: { cases: 1_000_002 } }];
  // The first answer arrives after newer figures are on show. The check for 1,000,003 further down
  // fails if it replaced them.
  await (await hanging).fulfill({ json: { results } });

  publish(1_000_004, 2034);
  await page.route(isForCountry, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await refresh.click();
  await expect(regions).toContainText('1000004');
  await expect(page.getByText('These statistics could not be loaded')).toBeVisible();
  await expect(summary(page)).toContainText('1,000,003');
  await expect(date).toContainText('2033');

  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(summary(page)).toContainText('1,000,004');
  await expect(date).toContainText('2034');
  await expect(page.getByText('These statistics could not be loaded')).toBeHidden();
});

test('the statistics map zooms by click and button, and keeps the zoom for another measure', async ({
  page,
}) => {
  await openApp(page, '/stats');
  await page.locator('#zoomInGroup').click();
  await expect.poll(() => scaleOfMap(page)).toBe(1.5);
  await page.getByRole('combobox', { name: 'Measure type' }).first().selectOption('Deaths');
  await expect(page.locator('[data-region="VM-MR"]')).toHaveAttribute('fill', '#d3d3d3');
  // Read once without polling, because the zoom should not have moved at all.
  expect(await scaleOfMap(page)).toBe(1.5);

  await page.locator('#legendGroup').click();
  await expect(page.locator('.swatchText').first()).toHaveText('> 5000');
  await expect.poll(() => scaleOfMap(page)).toBe(1);

  // The event goes straight to the region's shape, so it does not matter what lies over the middle
  // of its box.
  await page.locator('[data-region="VM-CH"]').dispatchEvent('click');
  await expect.poll(() => scaleOfMap(page)).toBeGreaterThan(8);
  await page.locator('#zoomOutGroup').click();
  await expect.poll(() => scaleOfMap(page)).toBeLessThan(6);
});

test('the statistics chart and table show the same days in French and in a time zone east of UTC', async ({
  browser,
  backend,
}) => {
  // Day 0 is 1 January and day 300 is 28 October, with 1000 + 300 * 30 = 10000 cases. These are
  // the two ends checked below.
  const timeSeries = Array.from({ length: 301 }, (_, day) => ({
    date: new Date(Date.UTC(2021, 0, 1 + day)).toISOString(),
    statistics: { cases: 1000 + day * 30 },
  }));
  backend.data({ statistics: statistics().map((area) => ({ ...area, timeSeries })) });
  // Time zone and touch are fixed when a context is created, so the test makes its own. Midnight
  // in Tokyo is still the previous day in UTC, so mixing the two would shift the dates by one.
  const context = await browser.newContext({
    baseURL: backend.url,
    viewport: narrow,
    timezoneId: 'Asia/Tokyo',
    hasTouch: true,
  });
  const page = await context.newPage();
  await openApp(page, '/stats', { locale: 'fr' });
  await expect(page.locator('#yAxisGroup text').last()).toHaveText('10.000');
  await expect(page.locator('#xAxisGroup text').first()).toHaveText('2021');

  const tooltip = page.locator('#tooltipGroup');
  await chartOf(page).hover({ position: { x: 5, y: 50 } });
  await expect(tooltip).toHaveText('1er janvierTotal des cas : 1000');

  // In a window 320 pixels wide, 310 is near the right edge and selects the last day.
  const touches = [{ identifier: 0, clientX: 310, clientY: 0 }];
  await chartOf(page).dispatchEvent('touchmove', { touches });
  await expect(tooltip).toHaveText('28 octobreTotal des cas : 10000');
  const box = await tooltip.locator('rect').boundingBox();
  const plot = await chartOf(page).locator('path').boundingBox();
  // A precision of -0.5 allows a difference of about 1.6 pixels (10 to the power 0.5, halved). The
  // tooltip must end where the plot ends and not run past it.
  expect(box && plot && box.x + box.width - (plot.x + plot.width)).toBeCloseTo(0, -0.5);
  await chartOf(page).dispatchEvent('touchend');
  await expect(tooltip).toBeHidden();

  await page.getByRole('button', { name: /^Tableau.: Variation quotidienne/ }).press('Enter');
  // The text of the two cells is joined without a space: 2021-10-28 and 10000.
  await expect(page.locator('tbody tr').last()).toHaveText('2021-10-2810000');
  await expectAccessible(page);
  await context.close();
});

test('the URL parameter `dasmere` focuses the link to the trends tool for the health region', async ({
  page,
}) => {
  await openApp(page, '/stats?dasmere=true', {
    province: 'VM-EV',
    state: { audience: ['geo:hruid:503'] },
  });
  const link = page.getByRole('link', { name: /follow PulseBoard/ });
  await expect(link).toBeFocused();
  await expect(link).toHaveAttribute('href', /HR=503&/);
  // The map and the table can push the link down as they appear, so both must be there before its
  // position is checked.
  await expect(page.locator('#provinceGroup path[fill]')).toHaveCount(13);
  await expect(summary(page)).toBeVisible();
  await expect(link).toBeInViewport();
});

test('in the legacy layout the Back button undoes each choice of a region or measure', async ({
  page,
  backend,
}) => {
  // The stored state and the backend both get this setting, so the layout is the same before and
  // after the app hears from the server.
  const appConfig = { features: { detailedStats: true } };
  backend.data({ appConfig });
  await page.setViewportSize(narrow);
  await openApp(page, '/stats?province=VM-EV&stat=deaths', { state: { appConfig } });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(heading('Deaths in Estrevale')).toBeVisible();
  await expect(heading('Cases by age')).toBeVisible();

  const aurelle = page.getByRole('img', { name: /^Aurelle: \d+ Deaths\.$/ });
  await aurelle.press('Space');
  await expect(heading('Deaths in Aurelle')).toBeVisible();
  await expect(aurelle).toBeFocused();
  await page.locator('#callout text').click();
  await expect(page).toHaveURL(/province=VM-MR&stat=deaths$/);
  await page.getByRole('row', { name: /^Recovered/ }).press('Enter');
  await expect(heading('Recovered in Marsolle')).toBeVisible();
  await expectAccessible(page);

  // The last two choices were Marsolle and then Recovered. Going back twice undoes both and
  // returns to Deaths in Aurelle.
  await page.goBack();
  await page.goBack();
  await expect(heading('Deaths in Aurelle')).toBeVisible();
});

test('the statistics tab opens with an error when its first visit is offline', async ({
  page,
  context,
}) => {
  // The wait is set up before the app opens, because the preload could finish before openApp
  // returns.
  const preload = page.waitForResponse(/DetailedStatsLayout/);
  await openApp(page, '/home');
  await preload;
  // The app preloads one tab after the other. When the first file of the next tab arrives, the code
  // of the statistics tab is complete.
  await page.waitForResponse(/UpdatesScreen/);
  // The code has arrived but the figures have not, so the error must come from the missing data.
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Stats' }).click();
  await expect(page.getByText('These statistics could not be loaded')).toBeVisible();
});
