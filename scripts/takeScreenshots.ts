/*
 * Photographs several screens of the built app and joins them into one picture. `takeScreenshots`
 * starts a browser and a backend, `photograph` opens each screen in a page of its own and returns
 * it as an `img` tag, and a last page lays these tags out in a row. The image data sits inside the
 * tags, so that page loads nothing from the backend.
 */
import type { Browser } from 'playwright-core';
import { readAppFiles } from '../backend';
import { startJourneyBackend } from '../journeys/support/journeyBackend';
import { openApp } from '../journeys/support/openApp';
import { launchBrowser } from './launchBrowser.mjs';

const viewport = { width: 360, height: 720 };

/** The screens to show. `shown` selects the element that appears last on the screen. */
const screens = [
  { path: '/home', shown: 'main li img' },
  { path: '/selfcheck', shown: 'main img' },
  { path: '/stats', shown: 'svg:has-text("Toggle legend")', isCentred: true },
  { path: '/resources', shown: 'main a img' },
];

async function photograph(browser: Browser, baseURL: string, screen: (typeof screens)[number]) {
  const page = await browser.newPage({ baseURL, viewport, reducedMotion: 'reduce' });
  await openApp(page, screen.path, { province: 'VM-LK' });
  await page.locator(screen.shown).first().waitFor();
  if (screen.isCentred) {
    await page.locator(screen.shown).evaluate((shown) => shown.scrollIntoView({ block: 'center' }));
  }
  // An image that starts below the window, say at y = 900 with a height of 720, is not waited for:
  // it is not in the picture, and if it loads lazily it might never complete.
  await page.waitForFunction(() =>
    [...document.images].every((image) => image.complete || image.y > innerHeight),
  );
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
}

/** Writes the screens side by side into one picture. */
export async function takeScreenshots(appFolder: string, path: string) {
  const browser = await launchBrowser();
  const backend = await startJourneyBackend('VELMORA', readAppFiles(appFolder));
  try {
    const pictures = await Promise.all(
      screens.map((screen) => photograph(browser, backend.url, screen)),
    );
    const sheet = await browser.newPage();
    await sheet.setContent(`<style>
      main { display: inline-flex; gap: 24px }
      img { border: 1px solid #c8ccd0; border-radius: 20px }
    </style><main>${pictures.join('')}</main>`);
    // Only the `main` element is captured, and without the page's white background, so the gaps
    // between the screens stay transparent.
    await sheet.locator('main').screenshot({ path, omitBackground: true });
  } finally {
    await backend.stop();
    await browser.close();
  }
}
