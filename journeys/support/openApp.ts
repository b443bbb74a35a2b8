import type { Page } from 'playwright-core';
export async function openApp(page: Page, path: string) {
  await page.goto(path);
}
