/*
 * Checks which way a shared link or a saved file takes in a browser and in the native app. Browser
 * cases replace features such as `navigator.clipboard` and `navigator.share`, while native cases
 * install a shell double that records the plugin calls. The helpers `share` and `saveFile` render
 * the hook and call its result at once, so the environment has to be prepared before they run.
 */
import { renderHook, screen } from '@testing-library/react';
import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsContext } from '@/core/analytics';
import { playNativeShell } from '@/testing/nativeShellDouble';
import { useSaveFile, useShare } from '.';

const logEvent = vi.fn();
const url = 'https://app.test';
/**
 * The text joins the description 'Words' with the `sharedFrom` message, in which `useShare` fills
 * in the app's name.
 */
const record = { title: 'Title', text: 'Words (shared from the Velmora COVID-19)', url };

/**
 * `useShare` takes the translations, the snackbar and the event logger from context, so it needs
 * these three providers around it.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <IntlProvider locale="en">
    <AnalyticsContext value={{ logEvent }}>
      <SnackbarProvider>{children}</SnackbarProvider>
    </AnalyticsContext>
  </IntlProvider>
);

beforeEach(() => {
  // Calls left over from an earlier test would otherwise count in the exact comparisons below.
  logEvent.mockReset();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});
// Returns to browser mode. Tests that did not install the double have nothing to remove.
afterEach(() => globalThis.nativeShell?.remove());

/**
 * An empty string is not replaced by the default `url`, which lets a test pass '' as the missing
 * address.
 */
const share = (address = url, copyOnly = false) =>
  renderHook(() => useShare(copyOnly), { wrapper }).result.current(
    address,
    'Title',
    { id: 7 },
    'Words',
  );

const accept = async () => {};
const refuse = async () => {
  throw new Error('refused');
};
const copied = 'Link copied to clipboard!';
const noCopy = /^Your browser does not support copying/;

// A row without `shareType` expects no event. The row with the dismissed sheet lists no message
// either, because `useShare` stops after the sheet and gives no advice on copying.
test.each([
  { browser: 'can copy', writeText: accept, shareType: 'clipboard', message: copied },
  { browser: 'only has a share sheet', writeText: refuse, sheet: accept, shareType: 'mobile' },
  { browser: 'has its share sheet dismissed', sheet: refuse },
  { browser: 'refuses to copy', writeText: refuse, message: noCopy },
  { browser: 'has no clipboard', message: noCopy },
])(
  'useShare in a browser that $browser logs the share type $shareType',
  async ({ writeText, sheet, shareType, message }) => {
    const openSheet = sheet && vi.fn(sheet);
    const clipboard = writeText && { writeText };
    // `configurable` lets the next row define both properties again. An undefined value makes the
    // browser one without that feature.
    Object.defineProperties(navigator, {
      clipboard: { value: clipboard, configurable: true },
      share: { value: openSheet, configurable: true },
    });
    await share();
    expect(logEvent.mock.calls).toEqual(
      shareType ? [['Resource Shared', { shareType, id: 7 }]] : [],
    );
    if (openSheet) expect(openSheet.mock.calls).toEqual([[record]]);
    if (message) expect(await screen.findByText(message)).toBeDefined();
  },
);

test('useShare in the native app opens the share sheet, or copies with copyOnly', async () => {
  const { calls } = playNativeShell();
  await share();
  await share(url, true);
  expect(calls).toEqual([
    { plugin: 'Share', method: 'share', options: { ...record, dialogTitle: 'Title' } },
    { plugin: 'Clipboard', method: 'write', options: { url } },
  ]);
  expect(logEvent.mock.calls.map(([, { shareType }]) => shareType)).toEqual([
    'mobile',
    'clipboard',
  ]);
});

test('useShare does nothing without a URL', async () => {
  const { calls } = playNativeShell();
  await share('');
  expect(calls).toEqual([]);
  expect(logEvent).not.toHaveBeenCalled();
});

const saveFile = () =>
  renderHook(useSaveFile).result.current(
    'data:;base64,QQ==',
    new Blob(['A']),
    'a.png',
    'image/png',
  );

test('useSaveFile in a browser downloads the file under its name', async () => {
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:1');
  const clicked: string[] = [];
  // A normal function, because `this` is the link that was clicked.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    clicked.push(`${this.download} ${this.href}`);
  });
  await saveFile();
  expect(clicked).toEqual(['a.png blob:1']);
});

// If writing fails there is no file to locate or open, so the calls end after `writeFile`.
test.each<{ failures: Record<string, string>; methods: string[] }>([
  { failures: {}, methods: ['writeFile', 'getUri', 'open'] },
  { failures: { 'Filesystem.writeFile': 'full' }, methods: ['writeFile'] },
])('useSaveFile calls $methods when these fail: $failures', async ({ failures, methods }) => {
  const { calls } = playNativeShell({ failures });
  await saveFile();
  expect(calls.map(({ method }) => method)).toEqual(methods);
});
