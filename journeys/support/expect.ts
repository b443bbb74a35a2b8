import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { expect, type MatcherState } from 'vitest';

const longestWait = 30_000;
const pause = 50;
// The waiting is ours, so that an element that comes and goes is looked for again.
const atOnce = { timeout: 1_000 };

type Text = string | RegExp;
type Reading = { received: unknown; pass: boolean };

const tidy = (text: string | null) => (text ?? '').replaceAll(/\s+/g, ' ').trim();

const fits = (received: string, expected: Text) =>
  typeof expected === 'string' ? received === tidy(expected) : expected.test(received);

const state = (received: boolean): Reading => ({ received, pass: received });

const text = (received: string, expected: Text): Reading => ({
  received,
  pass: fits(received, expected),
});

/** Each waits until it holds, or with `.not` until it no longer does. */
const readings = {
  toBeVisible: async (locator: Locator) => state(await locator.isVisible()),
  /** Nothing of it can be seen; it need not exist. */
  toBeHidden: async (locator: Locator) => state(await locator.isHidden()),
  toBeDisabled: async (locator: Locator) => state(await locator.isDisabled(atOnce)),
  toBeChecked: async (locator: Locator) => state(await locator.isChecked(atOnce)),
  toBeFocused: async (locator: Locator) =>
    state(
      await locator.evaluate(
        (element) => element === element.ownerDocument.activeElement,
        undefined,
        atOnce,
      ),
    ),
  toHaveText: async (locator: Locator, expected: Text) =>
    text(tidy(await locator.textContent(atOnce)), expected),
  toContainText: async (locator: Locator, expected: string) => {
    const received = tidy(await locator.textContent(atOnce));
    return { received, pass: received.includes(tidy(expected)) };
  },
  toHaveValue: async (locator: Locator, expected: Text) =>
    text(await locator.inputValue(atOnce), expected),
  toHaveCount: async (locator: Locator, expected: number) => {
    const received = await locator.count();
    return { received, pass: received === expected };
  },
  /** A text is a whole address, or a path with its query. */
  toHaveURL: async (page: Page, expected: Text) => {
    const received = page.url();
    const address = typeof expected === 'string' ? new URL(expected, received).href : expected;
    return text(received, address);
  },
  toHaveTitle: async (page: Page, expected: Text) => text(tidy(await page.title()), expected),
};

type Readings = typeof readings;
type JourneyMatchers = {
  [Name in keyof Readings]: Readings[Name] extends (
    subject: never,
    ...expected: infer Expected
  ) => unknown
    ? (...expected: Expected) => Promise<void>
    : never;
};

declare module 'vitest' {
  // biome-ignore lint/suspicious/noExplicitAny: the parameter must stand as in vitest
  interface Matchers<T = any> extends JourneyMatchers {}
}

async function settle(read: () => Promise<Reading>, wanted: boolean): Promise<Reading> {
  const deadline = Date.now() + longestWait;
  for (;;) {
    const reading = await read().catch((error: Error) => ({
      received: error.message,
      pass: !wanted,
    }));
    if (reading.pass === wanted || Date.now() > deadline) return reading;
    await wait(pause);
  }
}

function waitingMatcher(name: string, read: (subject: never, expected: never) => Promise<Reading>) {
  return async function (this: MatcherState, subject: never, expected: never) {
    const { received, pass } = await settle(() => read(subject, expected), !this.isNot);
    const message = () =>
      [
        `Still wrong after ${longestWait / 1000} s: ${subject} ${this.isNot ? 'not ' : ''}${name}`,
        ...(expected === undefined ? [] : [`  expected: ${this.utils.stringify(expected)}`]),
        `  received: ${this.utils.stringify(received)}`,
      ].join('\n');
    return { pass, message };
  };
}

expect.extend(
  Object.fromEntries(
    Object.entries(readings).map(([name, read]) => [name, waitingMatcher(name, read)]),
  ) as Parameters<typeof expect.extend>[0],
);

export { expect };
