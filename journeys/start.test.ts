import { describe } from 'vitest';
import { expect, test } from './support/journey';

describe.each([
  { brand: 'VELMORA', name: /Velmora COVID-19/ },
  { brand: 'EV', name: /EV COVID-19 Support/ },
  { brand: 'SOLVANE', name: /Solvane Health/ },
] as const)('in the edition $brand', ({ brand, name }) => {
  test.override({ brand });

  test('the page reads its settings and shows the name of its edition', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('img', { name })).toBeVisible();
  });

  test('the HTML page has the title of its edition, and its manifest and icons exist', async ({
    backend,
  }) => {
    const page = await (await fetch(backend.url)).text();
    expect(page).toMatch(new RegExp(`<title>${name.source}</title>`));

    const files = [...page.matchAll(/"(?:https:\/\/[\w.]+)?(\/[\w/-]+\.(?:png|ico|json|xml))/g)];
    const types = await Promise.all(
      files.map(async ([, path]) => (await fetch(backend.url + path)).headers.get('content-type')),
    );
    expect(files.length).toBeGreaterThan(5);
    expect(types).not.toContain('text/html; charset=utf-8');
  });
});
