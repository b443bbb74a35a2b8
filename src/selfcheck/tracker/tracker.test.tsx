import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderRoute } from '@/testing';

test.each([
  ['?from=/selfcheck', '/selfcheck'],
  ['?from=https://elsewhere.example', '/'],
  ['', '/'],
])('the thanks for a health profile with %j lead to %s', async (query, target) => {
  await renderRoute(`/thankYou${query}`);
  await screen.findByText('Thank you for helping improve data quality.');
  expect(screen.getByRole('link').getAttribute('href')).toBe(target);
});

test('the end of a check-in without any content leads on to the hub', async () => {
  const { history } = await renderRoute('/tracker/complete', {
    prepare: (backend) => backend.data({ feedItems: [] }),
  });
  await waitFor(() => expect(history.location.pathname).toBe('/selfcheck'));
});

test.each(['unjudged=true', 'audience=tracker:severe'])(
  'a check-in whose result is missing (%s) gets a warning, not the advice for the well',
  async (query) => {
    await renderRoute(`/tracker/complete?${query}`);
    await screen.findByText(/Your answers could not be assessed/);
    await screen.findByRole('heading', { name: 'Thank you' });
    expect(screen.queryByText('Keep an eye on how you feel')).toBeNull();
  },
);
