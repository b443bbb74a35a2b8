import { screen } from '@testing-library/react';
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
  await expect.poll(() => history.location.pathname).toBe('/selfcheck');
});
