import { chromium } from 'playwright-core';
import { findChromium } from './findChromium.mjs';

/** `omittedArgs` are flags of Playwright's own that this browser must do without. */
export async function launchBrowser(args = [], omittedArgs = []) {
  return chromium.launch({
    args,
    ignoreDefaultArgs: omittedArgs,
    executablePath: await findChromium(),
    // Started by root, Chromium runs only without its own protection.
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
