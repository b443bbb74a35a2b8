import { chromium } from 'playwright-core';
import { findChromium } from './findChromium.mjs';

/**
 * With `restoresPages` the browser keeps pages in its back/forward cache, which Playwright otherwise
 * disables. With `HEADED` in the environment the browser opens a window.
 */
export async function launchBrowser({ args = [], restoresPages = false } = {}) {
  return chromium.launch({
    args,
    headless: !process.env.HEADED,
    ignoreDefaultArgs: restoresPages ? ['--disable-back-forward-cache'] : [],
    executablePath: await findChromium({ restoresPages }),
    // Chromium does not start as root with its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
