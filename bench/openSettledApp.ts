import type { Page } from 'playwright-core';
import { openApp } from '../journeys/support/openApp';

/**
 * Opens the app and waits for the code that start-up loads seconds later. Left to chance, it would
 * count towards whatever is measured at that moment.
 */
export async function openSettledApp(page: Page, path: string): Promise<void> {
  // The code that start-up loads last sends the device's bundle when it is done.
  await Promise.all([page.waitForResponse(/\/ombrivo\/bundle/i), openApp(page, path)]);
}
