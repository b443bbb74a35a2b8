/*
 * Tests how sections show loading and errors, judged by the rendered output. A small `Loader`
 * prints what `LoadingStatusProvider` passes to it, while the tests of `LocalManagedSection` look
 * for panels and buttons by text and role. Every test runs on fake timers, so time passes only
 * when `wait` advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { LoadingStatus } from './LoadingStatus';
import { type LoaderProps, LoadingStatusProvider } from './LoadingStatusProvider';
import { LocalManagedSection } from './LocalManagedSection';

// Must come before the render, because a timer started on the real clock would not react to
// `wait`.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Prints both props as one string, so a single query checks the combination of the two.
 */
const Loader = ({ loading, error }: LoaderProps) => (
  <output>{`${loading ? 'loading' : 'settled'}, ${error || 'no error'}`}</output>
);

/**
 * Each argument mounts one reporter: a string is a settled failure, `undefined` is still loading.
 * Without arguments no reporter is mounted.
 */
const reports = (...errors: (string | undefined)[]) => (
  <LoadingStatusProvider Loader={Loader}>
    {errors.map((error, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the components differ only in their position.
      <LoadingStatus key={place} name="same" loading={!error} error={error} />
    ))}
    content
  </LoadingStatusProvider>
);

test('LoadingStatusProvider combines all reported statuses, even with equal names', () => {
  const { rerender } = renderInKit(reports(undefined, undefined));
  rerender(reports('first', undefined));
  expect(screen.getByText('loading, first')).toBeTruthy();

  // Of several errors, `Loader` gets the one that has not changed for the longest time.
  rerender(reports('first', 'second'));
  // The first error changes here, so 'second' is now the one unchanged for longer. Both reporters
  // have an error and neither loads, hence 'settled'.
  rerender(reports('changed', 'second'));
  expect(screen.getByText('settled, second')).toBeTruthy();

  // Unmounting the reporters must also remove their statuses, or the loader would stay in front of
  // the content.
  rerender(reports());
  expect(screen.queryByText(/settled|loading/)).toBeNull();
  expect(screen.getByText('content')).toBeTruthy();
});

/**
 * `act` lets React apply the state that a timer callback sets before the next expectation reads
 * the screen.
 */
const wait = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1000));
const isOverdue = () => screen.queryByText(/taking a long time/) !== null;

test('LocalManagedSection can be dismissed after 30 s of loading, and each change of `loading` restarts the time', () => {
  const { rerender } = renderInKit(<LocalManagedSection loading>content</LocalManagedSection>);
  wait(29);
  rerender(<LocalManagedSection loading={1}>content</LocalManagedSection>);
  wait(29);
  expect(isOverdue()).toBe(false);
  // By now 58 s have passed in total, but only 29 s since `loading` went from `true` to `1`. Two
  // more make 31 s, which is over the limit of 30 s.
  wait(2);
  expect(isOverdue()).toBe(true);

  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  expect(screen.getByText('content')).toBeTruthy();
});

test('LocalManagedSection keeps a dismissed error hidden, and shows the next one', () => {
  const error = { status: 500, message: 'Out of order' };
  const { rerender } = renderInKit(<LocalManagedSection error={error} />);
  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  rerender(<LocalManagedSection error={error} />);
  expect(screen.queryByRole('alertdialog')).toBeNull();

  // The copy has equal fields but is a new object. Errors are compared by identity, so it counts
  // as the next error, while the same object above stays dismissed.
  rerender(<LocalManagedSection error={{ ...error }} />);
  expect(screen.getByRole('alertdialog', { name: 'Error 500 Out of order' })).toBeTruthy();
});

test('LocalManagedSection shows a general message if the fields of an error are not strings', () => {
  // No field survives `errorTexts`: the empty status, the objects and the array are not text, and
  // the `null` entry is read with `?.`.
  const answer =
    '{"status":"","statusText":{},"message":{"code":7},"issue":[null,{"diagnostics":[]}]}';
  renderInKit(<LocalManagedSection error={JSON.parse(answer)} />);
  expect(screen.getByRole('alertdialog', { name: 'An error occurred.' })).toBeTruthy();
});

const action = { text: 'Back to the app', url: 'https://app.example' };

// What counts is whether the key `status` exists, not its value, so `status: undefined` still
// marks a response. A script URL is refused because `ownAction` accepts only http and https.
test.each([
  { of: 'the app itself', error: { action }, offers: true },
  { of: 'a response', error: { status: 500, action }, offers: false },
  { of: 'a response without a status', error: { status: undefined, action }, offers: false },
  {
    of: 'the app with a script as URL',
    error: { action: { ...action, url: 'javascript:alert(1)' } },
    offers: false,
  },
])('LocalManagedSection shows the `action` of an error from $of: $offers', ({ error, offers }) => {
  renderInKit(<LocalManagedSection error={error} />);
  expect(screen.queryByRole('button', { name: action.text }) !== null).toBe(offers);
});
