/*
 * Checks the clinic finder around its map: leaving it during a zoom, showing names that contain
 * markup, and doing without the map's code. Each test opens the same postal code, and the second
 * replaces the clinics with its own.
 */
import { expect, openApp, test } from './support/journey';
import { follow, heading } from './support/steps';

const finder = '/vaccines/appointments/locations?postalCode=G1A';

test('the clinic finder can be left while its map zooms, and opened again', async ({ page }) => {
  await openApp(page, finder);
  const marker = page.getByRole('button', { name: 'Lakeport Exhibition Hall' });
  await marker.waitFor();
  // Clicks from inside the page, because a click by Playwright could come after the zoom, which
  // lasts a quarter of a second.
  await page.evaluate(async () => {
    const click = (name: string) =>
      document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click();
    // The observer is in place before the click, so it cannot miss the class that Leaflet sets
    // during the animation. The click on the back button then follows within the zoom.
    const zoomStart = new Promise<void>((resolve) => {
      new MutationObserver(() => {
        if (document.querySelector('.leaflet-zoom-anim')) resolve();
      }).observe(document, { subtree: true, attributeFilter: ['class'] });
    });
    click('Zoom in');
    await zoomStart;
    click('Back to COVID-19 vaccines page');
  });
  await follow(page, 'Book an appointment');
  await page.getByLabel('Postal code').fill('G1A');
  await page.keyboard.press('Enter');
  await expect(marker).toBeVisible();
});

test('HTML in a clinic’s name is shown as plain text on the map', async ({ page, backend }) => {
  const name = 'Hall <b>A</b>';
  const position = { latitude: 46, longitude: -80 };
  backend.data({ locations: [{ resourceType: 'Location', id: 'hall', name, position }] });
  await openApp(page, finder);
  await page.getByRole('button', { name }).press('Enter');
  // Text content is compared, so a name taken as HTML would read `Hall A` and fail.
  await expect(page.locator('.leaflet-popup-content')).toContainText(name);
});

test('the clinics are listed when the code of the map cannot load', async ({ page }) => {
  // Only the map's own file fails, and the rest of the app loads as usual.
  await page.route('**/code/ClinicMap*.js', (route) => route.abort());
  await openApp(page, finder);
  await expect(heading(page, '50 search results')).toBeVisible();
});
