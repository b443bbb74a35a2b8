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
  const positions = async () =>
    Promise.all((await row.getByRole('cell').all()).map((cell) => cell.boundingBox()));
  await expect(row).toBeVisible();
  const [date, result] = await positions();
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
