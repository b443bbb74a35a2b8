import type { CDPSession, Page } from 'playwright-core';

const normalSize = 16;
const sessions = new WeakMap<Page, CDPSession>();

/** Enlarges the text as the settings of a browser or a phone do. A `factor` of 1 is normal. */
export async function setTextSize(page: Page, factor: number) {
  const session = sessions.get(page) ?? (await page.context().newCDPSession(page));
  sessions.set(page, session);
  await session.send('Page.setFontSizes', { fontSizes: { standard: normalSize * factor } });
}
