/*
 * Runs the same two checks for three editions: the start page shows the edition's name, and the
 * served HTML links files that exist.
 */
import { describe } from 'vitest';
import { expect, test } from './support/journey';

describe.each([
  { brand: 'VELMORA', name: /Velmora COVID-19/, manifest: '/manifest-VM.json' },
  { brand: 'EV', name: /EV COVID-19 Support/, manifest: '/manifest.json' },
  { brand: 'SOLVANE', name: /Solvane Health/, manifest: '/manifest-SV.json' },
] as const)('in the edition $brand', ({ brand, name, manifest }) => {
  test.override({ brand });

  test('the page reads its settings and shows the name of its edition', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('img', { name })).toBeVisible();
  });

  test('the HTML page links the manifest of its edition, which exists like all its icons', async ({
    backend,
  }) => {
    const page = await (await fetch(backend.url)).text();
    expect(page).toContain(`<link rel="manifest" href="${manifest}" />`);

    // The optional host is dropped, so files with absolute links are also fetched from the test
    // backend.
    const files = [...page.matchAll(/"(?:https:\/\/[\w.-]+)?(\/[\w/-]+\.(?:png|ico|json|xml))/g)];
    const types = await Promise.all(
      files.map(async ([, path]) => (await fetch(backend.url + path)).headers.get('content-type')),
    );
    // Without a minimum, a pattern that matched nothing would let the next check pass on an empty
    // list.
    expect(files.length).toBeGreaterThan(5);
    expect(types).not.toContain('text/html; charset=utf-8');
  });
});
