import { chromium } from 'playwright-core';
import { findChromium } from './findChromium.mjs';

export async function launchBrowser(args = []) {
  return chromium.launch({
    args,
    executablePath: await findChromium(),
    // Started by root, Chromium runs only without its own protection.
    chromiumSandbox: process.getuid?.() !== 0,
  });
}
