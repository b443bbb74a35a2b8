/*
 * Renders whole routes to check where two screens lead: the link of the thank-you screen and the
 * redirect of the completed check-in.
 */
import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderRoute } from '@/testing';

// A path within the app is kept as the target, while another site's address or a missing `from`
// falls back to '/'.
test.each([
  ['?from=/selfcheck', '/selfcheck'],
  ['?from=https://elsewhere.example', '/'],
  ['', '/'],
])('the thank-you screen opened with %j has a link to %s', async (query, target) => {
  await renderRoute(`/thankYou${query}`);
  await screen.findByText('Thank you for helping improve data quality.');
  expect(screen.getByRole('link').getAttribute('href')).toBe(target);
});

test('TrackerCompleteScreen redirects to the self-check hub if the feed is empty', async () => {
  const { history } = await renderRoute('/tracker/complete', {
    prepare: (backend) => backend.data({ feedItems: [] }),
  });
  await waitFor(() => expect(history.location.pathname).toBe('/selfcheck'));
});
