import { expect, test } from './support/journey';

test('the page reads its settings and shows the name of its edition', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('Velmora COVID-19');
});
