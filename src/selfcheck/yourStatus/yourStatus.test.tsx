/*
 * Checks the status screens through their routes, with prepared app state and, where needed,
 * replaced feed replies. The cases cover which status wins, what is shown when data is missing,
 * when a card counts as expired and where empty screens redirect.
 */
import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderRoute } from '@/testing';

const green = { audience: ['everyone', 'trelvo2:green'] };
test('a red status is still shown after a check-in that could not be scored', async () => {
  // The same entry is given in the history state and in the response index under `check`, so the
  // screen can relate the two. Its `unscored` mark leaves the red tag in the stored audience as
  // the only source of a status.
  const entry = { responseReference: 'a', date: '2021-03-01', unscored: true as const };
  await renderRoute('/yourstatus', {
    historyState: { check: { ...entry, actionId: 'check', newestDate: entry.date } },
    state: { audience: ['everyone', 'trelvo2:red'], responseIndex: { check: [entry] } },
  });
  await screen.findByText('Red Status');
  screen.getByText(/could not be assessed/);
});

test('a status that cannot be loaded is shown as unknown, with a notice', async () => {
  await renderRoute('/yourstatus', {
    state: green,
    // The feed answers with an object instead of a list of items, which has to end in the failure
    // notice.
    prepare: (backend) => backend.faults([{ path: '/feed', body: { message: 'maintenance' } }]),
  });
  await screen.findByText(/Your status can’t be loaded/);
  expect(screen.getByText('Unknown')).toBeTruthy();
});

test('with a red and a green tag, the shared status card is red and omits an unknown date', async () => {
  const item = (id: number, title: string, reference: string) => ({
    id,
    guid: reference,
    screen: 'self-check:status',
    title,
    content: '',
    pubDate: `2021-03-0${id}T10:00:00Z`,
    audiences: [{ reference }],
  });
  // The green item comes first and is also newer, 2 March against 1 March, so neither position nor
  // date can explain a red card.
  const items = [item(2, 'Go out', 'trelvo2:green'), item(1, 'Stay home', 'trelvo2:red')];
  await renderRoute('/selfcheck/share', {
    state: { audience: [...green.audience, 'trelvo2:red'] },
    prepare: (backend) => backend.faults([{ path: '/feed', body: items }]),
  });
  await screen.findByText('Stay home');
  expect(screen.queryByText(/Completed on/)).toBeNull();
});

// The two rows enclose the expiry limit: 47 hours must still be valid and 49 hours must not.
test.each([
  { hoursAgo: 47, isMarked: false },
  { hoursAgo: 49, isMarked: true },
])('the card of a check-in $hoursAgo hours ago is marked expired: $isMarked', async (row) => {
  const lastSelfCheckDateTime = new Date(Date.now() - row.hoursAgo * 3_600_000).toISOString();
  await renderRoute('/selfcheck/share', {
    brand: 'SOLVANE',
    state: { ...green, lastSelfCheckDateTime },
  });
  await screen.findByText(/Completed on/);
  const card = document.getElementById('statusCard');
  // If the card were missing, the expression would be undefined, which equals neither true nor
  // false, so both rows would fail.
  expect(card?.textContent.includes('Your status has expired.')).toBe(row.isMarked);
});

test.each([
  { path: '/selfcheck/share', target: '/yourstatus' },
  { path: '/selfcheck/yourprofile', target: '/selfcheck' },
])('$path redirects to $target when there is nothing to show', async ({ path, target }) => {
  const { history } = await renderRoute(path);
  await waitFor(() => expect(history.location.pathname).toBe(target));
});
