import { readdirSync } from 'node:fs';
import { parse } from 'node:path';
import { expect, openApp, test } from './support/journey';

const inputModules = new Set(
  readdirSync('src/inputs', { recursive: true, encoding: 'utf8' }).map((file) => parse(file).name),
);

test('the pages of a questionnaire show their inputs when the network goes after opening', async ({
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
    const [, module] = /\/code\/(\w+)-/.exec(request.url()) ?? [];
    // Meanwhile the app also preloads other screens.
    if (module && inputModules.has(module)) missed.push(module);
  });
  const pages = page.locator('select', { hasText: 'Everyday life' });
  const count = await pages.getByRole('option').count();
  expect(count).toBeGreaterThan(3);
  for (let index = 1; index < count; index += 1) {
    // The editor of that page loads only with its question.
    const title = await pages.getByRole('option').nth(index).textContent();
    if (title?.includes('Show and describe')) continue;
    await pages.selectOption({ index });
    await expect(page).toHaveURL(new RegExp(`page=${index}`));
    await expect(page.locator('main').getByText('Loading...', { exact: true })).toHaveCount(0);
  }
  expect(missed).toEqual([]);
});
