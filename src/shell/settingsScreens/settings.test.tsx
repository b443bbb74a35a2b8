/*
 * Renders the settings and menu screens and checks what a user gets for a given brand, query,
 * series of taps or sign-in state. Each test renders first, waits for a known element because the
 * screens appear asynchronously, and then reads titles, links or the store.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { selectIsBetaContentTester } from '@/state';
import { renderRoute, renderScreen } from '@/testing';
import type { Brand } from '@/vocabulary';
import { MenuScreen } from './MenuScreen';

// Only the gesture test fakes the clock, and the waits of a later test need the real one again.
afterEach(() => void vi.useRealTimers());

const hrefOf = (name: RegExp) => screen.getByRole('link', { name }).getAttribute('href');

test.each<{ brand: Brand; province: string; titles: string[]; privacy: string }>([
  {
    brand: 'VELMORA',
    province: 'VM-MV',
    titles: [
      'Government of Velmora',
      'Government of Montverre',
      'Solvane Health',
      'Content Disclaimer',
      'Privacy',
    ],
    privacy: '/rudir19-collection-notice',
  },
  {
    brand: 'EV',
    province: 'VM-EV',
    titles: [
      'Government of Estrevale',
      'Solvane Health',
      'Content Disclaimer',
      'Collection Notice',
      'Privacy',
    ],
    privacy: '/privacy-notice',
  },
  {
    brand: 'SOLVANE',
    province: 'VM-EV',
    titles: ['Solvane Health', 'Content Disclaimer', 'Privacy'],
    privacy: '/privacy-overview',
  },
])('AboutDialog of $brand shows $titles', async ({ brand, province, titles, privacy }) => {
  await renderRoute('/settings', { brand, state: { province } });
  fireEvent.click(await screen.findByText('About'));
  const dialog = screen.getByRole('dialog');
  expect([...dialog.querySelectorAll('dt')].map((title) => title.textContent)).toEqual(titles);
  // The privacy link has to come last, so a link added after it in the dialog fails this check.
  expect(within(dialog).getAllByRole('link').at(-1)?.getAttribute('href')).toContain(privacy);
});

test.each([
  ['', '/menu'],
  ['?from=/menu?from=/updates', '/menu?from=/updates'],
  ['?from=https://elsewhere.example', '/menu'],
])('SettingsScreen with the query %j adds from=%s to its links', async (query, from) => {
  await renderRoute(`/settings${query}`);
  await screen.findByText('About');
  // The addresses nest unescaped: the second row expects
  // /settings/location?from=/settings?from=/menu?from=/updates. An address outside the app is
  // replaced by /menu.
  expect(hrefOf(/Location/)).toBe(`/settings/location?from=/settings?from=${from}`);
});

test('useBetaTesterGesture forgets the first tap after a pause, but no later taps', async () => {
  const { store } = await renderRoute('/settings');
  const header = await screen.findByRole('heading', { name: 'Settings' });
  // Faked only now, because `findByRole` above waits on the real clock.
  vi.useFakeTimers();
  const isTesterAfterTaps = Array.from({ length: 11 }, () => {
    fireEvent.click(header);
    vi.advanceTimersByTime(1100);
    return selectIsBetaContentTester(store.getState());
  });
  // Tap 1 counts to 1, and its timer sets the count back to 0 during the pause of 1100 ms. Taps 2
  // to 11 then count from 1 to 10 without a reset, and 10 % 10 is 0, so the eleventh tap, at index
  // 10, makes the user a tester.
  expect(isTesterAfterTaps.indexOf(true)).toBe(10);
});

test('MenuScreen without optional features shows signed-in users the settings and the logout', async () => {
  await renderScreen(<MenuScreen />, {
    state: { appConfig: { features: {} } },
    prepare(backend) {
      backend.data({ appConfig: { features: {} } });
      localStorage.setItem('id_token', backend.token('member@velmora.example'));
    },
  });
  await screen.findByRole('button', { name: 'Logout member@velmora.example' });
  // The logout is a button, so the settings are the one link left.
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(hrefOf(/Settings/)).toBe('/settings?from=/menu?from=home');
});
