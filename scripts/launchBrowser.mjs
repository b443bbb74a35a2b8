import { chromium } from 'playwright-core';
import { findChromium } from './findChromium.mjs';

/**
 * `omittedArgs` are flags of Playwright's own that this browser must do without. With `HEADED` in
 * the environment the browser opens a window.
 */
export async function launchBrowser(args = [], omittedArgs = []) {
  return chromium.launch({
    args,
    headless: !process.env.HEADED,
    ignoreDefaultArgs: omittedArgs,
    executablePath: await findChromium(),
    // Chromium does not start as root with its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
