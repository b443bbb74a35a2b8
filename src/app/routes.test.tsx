/*
 * Opens `/home` with two pairs of language and province, and polls the recorded requests until one
 * for the home feed carries both and has succeeded.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderRoute } from '@/testing';

test.each([
  { locale: 'en', province: 'VM-GL' },
  { locale: 'fr', province: 'VM-EV' },
] as const)('home asks for the feed of $province in $locale', async ({ locale, province }) => {
  const { backend } = await renderRoute('/home', { locale, state: { province } });
  await screen.findByRole('heading', { level: 1 });
  await expect
    .poll(() => backend.requests().find(({ query }) => query.screen === 'home'))
    .toMatchObject({ query: { locale, region: province }, status: 200 });
});
