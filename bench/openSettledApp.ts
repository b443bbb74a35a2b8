import type { Page } from 'playwright-core';
import { openApp } from '../journeys/support/openApp';

/**
 * Opens the app and waits for the code that start-up loads seconds later. Otherwise that code could
 * load during a measurement and distort it.
 */
export async function openSettledApp(page: Page, path: string): Promise<void> {
  // The code that start-up loads last sends the device's bundle, so by then all code has loaded.
  await Promise.all([page.waitForResponse(/\/ombrivo\/bundle/i), openApp(page, path)]);
}
