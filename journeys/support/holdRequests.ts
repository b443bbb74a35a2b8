import type { Page } from 'playwright-core';

type Options = {
  /** Only so many requests are held. */
  times?: number;
  /** What happens to the requests in the end. */
  outcome?: 'continue' | 'abort';
};

/** Delays the matching requests until the returned function is called. */
export async function holdRequests(
  page: Page,
  url: string,
  { times, outcome = 'continue' }: Options = {},
): Promise<() => void> {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(
    url,
    async (route) => {
      await held;
      await route[outcome]();
    },
    { times },
  );
  return release;
}
