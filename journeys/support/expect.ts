import { expect as playwrightExpect } from '@playwright/test';

/** Playwright's `expect` with a timeout that is long enough for a busy CI machine. */
export const expect = playwrightExpect.configure({ timeout: 30_000 });
