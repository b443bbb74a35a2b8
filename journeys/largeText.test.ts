/*
 * Checks that tables and preformatted lines stay readable on a phone and with enlarged text. The
 * first test compares the positions of two cells at normal size, at double size and back again.
 * The others open a page with `expectReadableTable`, which runs `expectReadable` at both sizes.
 */
import type { Page } from 'playwright-core';
import { describe } from 'vitest';
import { expectReadable } from './support/expectReadable';
import { expect, openApp, test } from './support/journey';
import { setTextSize } from './support/setTextSize';

test('a table that is too wide shows each cell with the name of its column, until it fits again', async ({
  page,
}) => {
  await openApp(
    page,
    '/yourstatus/testresults?organizationId=northgate-mining&patientId=member-northgate',
    { account: 'member' },
  );
  const row = page.getByRole('row', { name: /Positive/ });
  // `Promise.all` keeps the order of the cells, so the date comes first and the result second.
  const positions = async () =>
    Promise.all((await row.getByRole('cell').all()).map((cell) => cell.boundingBox()));
  await expect(row).toBeVisible();
  const [date, result] = await positions();
  // The same `y` means that the cells stand side by side. Below, the same `x` means that they are
  // stacked.
  expect(date?.y).toBe(result?.y);

  await setTextSize(page, 2);
  await expect(row.getByText('Result', { exact: true })).toBeVisible();
  const [dateAbove, resultBelow] = await positions();
  expect(dateAbove?.x).toBe(resultBelow?.x);
  // Screen readers still announce a table, and do not read the names twice.
  await expect(page.getByRole('columnheader')).toHaveText(['Test Date', 'Result']);
  await expect(row.getByRole('cell', { name: 'Positive', exact: true })).toBeVisible();

  await setTextSize(page, 1);
  await expect(row.getByText('Result', { exact: true })).toHaveCount(0);
  expect(await positions()).toEqual([date, result]);
});

async function expectReadableTable(page: Page, path: string) {
  await openApp(page, path);
  await expect(page.getByRole('table', { includeHidden: true }).first()).toBeVisible();
  for (const textSize of [1, 2]) await expectReadable(page, textSize);
}

test('a wide table and a preformatted line of an article fit a phone', async ({ page }) => {
  await expectReadableTable(page, '/r/composition/symptoms');
});

describe('in the maker’s edition', () => {
  test.override({ brand: 'SOLVANE' });

  test('wide tables and preformatted lines of news fit a phone, also in HTML', async ({
    page,
    backend,
  }) => {
    const cells = (tag: string, texts: string[]) =>
      `<tr>${texts.map((text) => `<${tag}>${text}</${tag}>`).join('')}</tr>`;
    // The spaces in this text matter: in Markdown the blank line ends the HTML block, and only
    // then do four leading spaces start a preformatted line.
    const content = `<table>
${cells('th', ['Health region', 'New cases', 'Hospitalizations', 'Recovered', 'Deaths'])}
${cells('td', ['Polar Coast', '1,204', '86', '10,400', '12'])}
</table>

    Four spaces are enough for a preformatted line, even if it is longer than a phone is wide.`;
    // The fault is set before a page opens, so that both pages already receive the replaced
    // `content`.
    backend.faults([{ path: '/feed/', replaced: { member: ['content'], by: content } }]);
    for (const path of ['/home', '/updates']) await expectReadableTable(page, path);
  });
});
