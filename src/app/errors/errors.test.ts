/*
 * Tests which uncaught errors show an error page, what is logged about them, and how often a
 * reload for missing code may happen. Before each test the console and the page's reload are
 * mocked and the handlers are installed with a mock `dispatch`. The tests then call
 * `window.onerror` directly and look at the recorded calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { reloadForMissingCode } from '@/core/routing';
import { installGlobalErrorHandlers } from './installGlobalErrorHandlers';

const dispatch = vi.fn();
const reload = vi.fn();

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(window.location, 'reload').mockImplementation(reload);
  sessionStorage.clear();
  // `dispatch` and `reload` are shared by the tests, so earlier calls would spoil the counts.
  vi.clearAllMocks();
  // Comes after the console spies, because it wraps whichever `console.warn` it finds.
  installGlobalErrorHandlers({ dispatch });
});

const source = 'https://app.test/code/index.js';

test.each([
  { message: 'Uncaught Error: broken', source, isShown: true },
  { message: 'Uncaught Error: broken', source: '', isShown: false },
  { message: 'ResizeObserver loop limit exceeded', source, isShown: false },
  {
    message: 'ResizeObserver loop completed with undelivered notifications.',
    source,
    isShown: false,
  },
  { message: 'Uncaught ResizeObserver loop limit exceeded', source, isShown: true },
])(
  'the global error handler shows a page for "$message" from "$source": $isShown',
  ({ message, source, isShown }) => {
    window.onerror?.(message, source, 1, 1, new Error(message));
    expect(dispatch).toHaveBeenCalledTimes(isShown ? 1 : 0);
  },
);

test('an error log contains the path of the page but not its query or fragment', () => {
  window.history.replaceState(null, '', '/login?a=secret#id_token=secret');
  window.onerror?.('broken', source);
  const [text] = vi.mocked(console.error).mock.lastCall ?? [];
  expect(text).toMatch(/^Uncaught Error: broken on .*\/login$/);
});

test('reloadForMissingCode reloads at most once in ten seconds, and never offline', () => {
  vi.useFakeTimers();
  expect(reloadForMissingCode()).toBe(true);
  // After exactly 10,000 ms a reload is still refused; one more millisecond allows it.
  vi.advanceTimersByTime(10_000);
  expect(reloadForMissingCode()).toBe(false);
  vi.advanceTimersByTime(1);
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValueOnce(false);
  expect(reloadForMissingCode()).toBe(false);
  // Succeeds at once, so the refused offline call did not start a new waiting time.
  expect(reloadForMissingCode()).toBe(true);
  expect(reload).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
