import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { LoadingStatus } from './LoadingStatus';
import { type LoaderProps, LoadingStatusProvider } from './LoadingStatusProvider';
import { LocalManagedSection } from './LocalManagedSection';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const Loader = ({ loading, error }: LoaderProps) => (
  <output>{`${loading ? 'loading' : 'settled'}, ${error || 'no error'}`}</output>
);

const reports = (...errors: (string | undefined)[]) => (
  <LoadingStatusProvider Loader={Loader}>
    {errors.map((error, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the reporters have nothing but their order.
      <LoadingStatus key={place} name="same" loading={!error} error={error} />
    ))}
    content
  </LoadingStatusProvider>
);

test('reports made at the same time all count, whatever their names', () => {
  const { rerender } = renderInKit(reports(undefined, undefined));
  rerender(reports('first', undefined));
  expect(screen.getByText('loading, first')).toBeTruthy();

  // Whose status has stood longest speaks for all.
  rerender(reports('first', 'second'));
  rerender(reports('changed', 'second'));
  expect(screen.getByText('settled, second')).toBeTruthy();

  rerender(reports());
  expect(screen.queryByText(/settled|loading/)).toBeNull();
  expect(screen.getByText('content')).toBeTruthy();
});

const wait = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1000));
const isOverdue = () => screen.queryByText(/taking a long time/) !== null;

test('loading that takes over half a minute offers a way out, counted anew at each change', () => {
  const { rerender } = renderInKit(<LocalManagedSection loading>content</LocalManagedSection>);
  wait(29);
  rerender(<LocalManagedSection loading={1}>content</LocalManagedSection>);
  wait(29);
  expect(isOverdue()).toBe(false);
  wait(2);
  expect(isOverdue()).toBe(true);

  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  expect(screen.getByText('content')).toBeTruthy();
});

test('a dismissed error stays away, and the next one shows', () => {
  const error = { status: 500, message: 'Out of order' };
  const { rerender } = renderInKit(<LocalManagedSection error={error} />);
  fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));
  rerender(<LocalManagedSection error={error} />);
  expect(screen.queryByRole('alertdialog')).toBeNull();

  rerender(<LocalManagedSection error={{ ...error }} />);
  expect(screen.getByRole('alertdialog', { name: 'Error 500 Out of order' })).toBeTruthy();
});

test('an answer may hold anything where an error has its texts', () => {
  const answer =
    '{"status":"","statusText":{},"message":{"code":7},"issue":[null,{"diagnostics":[]}]}';
  renderInKit(<LocalManagedSection error={JSON.parse(answer)} />);
  expect(screen.getByRole('alertdialog', { name: 'An error occurred.' })).toBeTruthy();
});

const action = { text: 'Back to the app', url: 'https://app.example' };

test.each([
  { of: 'the app itself', error: { action }, offers: true },
  { of: 'an answer', error: { status: 500, action }, offers: false },
  { of: 'an answer without its status', error: { status: undefined, action }, offers: false },
  { of: 'a script', error: { action: { ...action, url: 'javascript:alert(1)' } }, offers: false },
])('the way out of $of is offered: $offers', ({ error, offers }) => {
  renderInKit(<LocalManagedSection error={error} />);
  expect(screen.queryByRole('button', { name: action.text }) !== null).toBe(offers);
});
