import type { Page } from 'playwright-core';
import { openApp } from '../journeys/support/openApp';

/**
 * Opens the app and waits for the code that start-up loads seconds later. Left to chance, it would
 * count towards whatever is measured at that moment.
 */
export async function openSettledApp(page: Page, path: string): Promise<void> {
  // That code ends its work by sending the device's bundle.
  await Promise.all([page.waitForResponse(/\/ombrivo\/bundle/i), openApp(page, path)]);
}
