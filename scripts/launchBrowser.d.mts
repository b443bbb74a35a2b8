/*
 * Types `launchBrowser.mjs` for TypeScript. Whoever launches a browser must close it.
 */
import type { Browser } from 'playwright-core';

export function launchBrowser(options?: {
  args?: string[];
  restoresPages?: boolean;
}): Promise<Browser>;
