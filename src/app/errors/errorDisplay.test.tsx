/*
 * Tests how errors reach the user: as a message, as a page that takes the focus, and through
 * `CrashGuard` when a screen throws while it renders. Small components hand their state setters to
 * module variables, so that a test can raise an error or open a dialog from outside, wrapped in
 * `act`. The crash tests silence `console.error`, because React logs such errors there.
 */
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { useRouter } from '@/core/routing';
import { useRegionFeed } from '@/feed';
import { renderScreen } from '@/testing';
import { Dialog, type LoaderProps, LoadingStatus, LoadingStatusProvider } from '@/ui';
import { CrashGuard } from '../appShell/CrashGuard';
import { ErrorToastLoader } from '../providers/ErrorToastLoader';
import { GENERIC_APP_ERROR } from './appErrors';

const errorPage = () => screen.queryByText('Something went wrong.');
const dismiss = () => fireEvent.click(screen.getByRole('button', { name: 'Dismiss' }));

/**
 * Defined outside the component, so that it stays the same object at each render and only the
 * second error changes.
 */
const profileError = { status: 500 };
/**
 * Assigned while `Reports` renders, so a test can call it only after `renderScreen`.
 */
let report: (error: LoaderProps['error']) => void;

function Reports() {
  const [error, setError] = useState<LoaderProps['error']>();
  report = setError;
  return (
    <LoadingStatusProvider Loader={ErrorToastLoader}>
      <LoadingStatus error={profileError} />
      <LoadingStatus error={error} />
    </LoadingStatusProvider>
  );
}

test('ErrorToastLoader shows a message for a new error, and a page for an app error', async () => {
  await renderScreen(<Reports />);
  const message = () => screen.queryByText('The application encountered an error.');
  expect(message()).not.toBeNull();
  dismiss();
  expect(message()).toBeNull();

  // The dismissed error with status 500 is still being reported here, so the message that returns
  // must be due to the new one.
  act(() => report({ status: 503 }));
  expect(message()).not.toBeNull();
  act(() => report(GENERIC_APP_ERROR));
  expect(errorPage()).not.toBeNull();
});

let setOpen: (isOpen: boolean) => void;

function ScreenWithDialog() {
  const [isOpen, changeOpen] = useState(false);
  setOpen = changeOpen;
  return (
    <>
      <button type="button">Opener</button>
      <Dialog open={isOpen} disableTransition>
        <button type="button">Save</button>
      </Dialog>
      <Reports />
    </>
  );
}

test('an error page keeps the focus while a dialog beneath it closes, then focuses its opener', async () => {
  await renderScreen(<ScreenWithDialog />);
  const opener = screen.getByRole('button', { name: 'Opener' });
  opener.focus();
  act(() => setOpen(true));
  act(() => report(GENERIC_APP_ERROR));
  const page = screen.getByRole('alertdialog');
  expect(document.activeElement).toBe(page);
  // A closing dialog would normally give the focus back to its opener, and so take it from the
  // error page above. That has to wait until the page is dismissed.
  act(() => setOpen(false));
  // The dialog has to be gone from the document before the focus is checked, or a late change of
  // focus would go unnoticed.
  await waitForElementToBeRemoved(screen.queryByRole('dialog'));
  expect(document.activeElement).toBe(page);
  dismiss();
  expect(document.activeElement).toBe(opener);
});

function CrashingScreen({ on }: { on: string }) {
  // Throws on one path only. Moving from `/selfcheck` to `/home` therefore mends the screen, while
  // a screen that crashes on `/home` would crash there again.
  if (useRouter().location.pathname === on) throw new Error('broken');
  return <h1>Another screen</h1>;
}

test.each([
  { path: '/selfcheck', reloads: 0 },
  { path: '/home', reloads: 1 },
])('dismissing the crash page on $path leads home', async ({ path, reloads }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  const { history } = await renderScreen(
    <CrashGuard>
      <CrashingScreen on={path} />
    </CrashGuard>,
    { path },
  );
  dismiss();
  expect(history.location.pathname).toBe('/home');
  expect(reload).toHaveBeenCalledTimes(reloads);
  // With `reload` mocked, nothing restarts the app in the `/home` case, so the other screen is
  // awaited only where the change of route was enough.
  if (!reloads) await screen.findByText('Another screen');
});

function Titles() {
  const title = useRegionFeed('home').data?.[0]?.title;
  if (title === 'Poison') throw new Error('broken');
  return <h1>{title && 'Sound'}</h1>;
}

test('CrashGuard refetches the cached content that crashed a screen', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await renderScreen(
    <CrashGuard>
      <Titles />
    </CrashGuard>,
    {
      // The fault answers one request only. The first feed brings `Poison` and crashes the screen;
      // the refetch gets the back end's ordinary content, with which `Titles` shows `Sound`.
      prepare: (backend) =>
        backend.faults([{ path: 'feed-items', body: [{ id: 'p', title: 'Poison' }], times: 1 }]),
    },
  );
  await screen.findByText('Sound');
  expect(errorPage()).toBeNull();
});
