/*
 * Renders the card once per layout and checks that its background is the colour found for its
 * image, and that Markdown in the title becomes bold text only without `appUpgrade`.
 */
import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing';
import { RecommendationCard } from './RecommendationCard';

// The real hook reads the colour from a canvas, which the test environment lacks.
vi.mock('@/shell/feedParts/useImageBackgroundColour', () => ({
  useImageBackgroundColour: (url?: string) => url && 'rgb(1, 2, 3)',
}));

const recommendation = {
  id: 1,
  guid: 'a',
  screen: 'recommendation',
  title: 'Stay **home**',
  content: '',
  pubDate: '',
  media: { url: '/picture.svg' },
};

// With `appUpgrade` the title is plain text, so there is no `strong` element and the lookup yields
// undefined. The link's name is "Stay home" in both layouts.
test.each([
  { appUpgrade: true, bold: undefined },
  { appUpgrade: false, bold: 'home' },
])(
  'RecommendationCard (appUpgrade=$appUpgrade) takes its background colour from its image',
  async ({ appUpgrade, bold }) => {
    await renderScreen(<RecommendationCard recommendation={recommendation} />, {
      state: { appConfig: { features: { appUpgrade } } },
    });
    const card = await screen.findByRole('link', { name: /Stay home/ });
    await waitFor(() => expect(card.querySelector('strong')?.textContent).toBe(bold));
    expect(getComputedStyle(card).backgroundColor).toBe('rgb(1, 2, 3)');
  },
);
