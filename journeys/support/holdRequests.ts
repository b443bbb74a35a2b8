import type { Page } from 'playwright-core';

/** Delays the matching requests, or the first `times`, until the returned function is called. */
export async function holdRequests(
  page: Page,
  url: string,
  options?: { times: number },
): Promise<() => void> {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(
    url,
    async (route) => {
      await held;
      await route.continue();
    },
    options,
  );
  return release;
}
