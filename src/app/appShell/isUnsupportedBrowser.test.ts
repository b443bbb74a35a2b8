/*
 * Checks the browser test with user agents on both sides of the minimum versions, and with a
 * storage that throws on writing.
 */
import { expect, test, vi } from 'vitest';
import { isUnsupportedBrowser } from './isUnsupportedBrowser';

const webKit = 'AppleWebKit/600 (KHTML, like Gecko)';

test.each([
  ['Mozilla/5.0 (Windows NT 10.0; Trident/7.0; rv:11.0) like Gecko', true],
  ['Mozilla/5.0 (X11; rv:48.0) Gecko/20100101 Firefox/48.0', true],
  ['Mozilla/5.0 (X11; rv:49.0) Gecko/20100101 Firefox/49.0', false],
  [`Mozilla/5.0 (X11) ${webKit} Chrome/51.0.2704 Safari/537.36`, true],
  [`Mozilla/5.0 (Linux; Android 7) ${webKit} Version/4.0 Chrome/52.0 Safari/537.36`, false],
  [`Mozilla/5.0 (Macintosh) ${webKit} Version/9.1 Safari/601.1`, true],
  [`Mozilla/5.0 (iPhone) ${webKit} Version/10.0 Mobile/14A Safari/602.1`, false],
  [`Mozilla/5.0 (iPhone) ${webKit} Mobile/15E148`, false],
])('isUnsupportedBrowser for the user agent %s returns %s', (userAgent, isTooOld) => {
  // The row with `Version/4.0 Chrome/52.0` expects false: read as Safari 4 it would fall below the
  // limit of 10, so Chrome's number has to be the one that counts.
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  expect(isUnsupportedBrowser()).toBe(isTooOld);
});

test('a browser without a working localStorage is unsupported', () => {
  vi.stubGlobal('localStorage', {
    setItem: () => {
      throw new Error('closed');
    },
  });
  expect(isUnsupportedBrowser()).toBe(true);
});
