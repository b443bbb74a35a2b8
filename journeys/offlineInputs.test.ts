import { expect, openApp, test } from './support/journey';

test('every page of a questionnaire shows its inputs when the network goes after opening', async ({
  page,
}) => {
  const underWay = new Set<unknown>();
  page.on('request', (request) => request.url().includes('/code/') && underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  await openApp(page, '/action/health-history');
  await expect(page.getByRole('textbox', { name: /doctor’s phone/ })).toBeVisible();
  await expect.poll(() => underWay.size).toBe(0);

  const missed: string[] = [];
  await page.context().setOffline(true);
  page.on('requestfailed', (request) => {
    if (request.resourceType() === 'script') missed.push(request.url());
  });
  const pages = page.locator('select', { hasText: 'Everyday life' });
  const count = await pages.getByRole('option').count();
  expect(count).toBeGreaterThan(3);
  for (let index = 1; index < count; index += 1) {
    await pages.selectOption({ index });
    await expect(page).toHaveURL(new RegExp(`page=${index}`));
    await expect(page.locator('main').getByText('Loading...', { exact: true })).toHaveCount(0);
  }
  expect(missed).toEqual([]);
});
