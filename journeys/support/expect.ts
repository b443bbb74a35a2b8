import { expect as playwrightExpect } from '@playwright/test';

/** Playwright's assertions, patient enough for a busy CI machine. */
export const expect = playwrightExpect.configure({ timeout: 30_000 });
