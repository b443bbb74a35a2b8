/*
 * Checks which addresses the link components render in each locale, and how a legal link opens its
 * tab. The expected addresses depend on the settings in force during the run, which these tests do
 * not set themselves.
 */
import { screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { renderScreen } from '@/testing';
import { InfoMailLink, SupportMailLink } from '@/ui';
import {
  CollectionNoticeLink,
  DisclaimerLink,
  HealthMinistryLink,
  PrivacyNoticeFrameLink,
  RegionGovernmentLink,
  TermsOfUseFrameLink,
} from '.';

// Among the cases are a French suffix before the query, a company path that stays the same in
// French, a locale prop that overrides the app's, and a government without a French address.
test.each<[string, 'en' | 'fr', ReactNode]>([
  ['/website/terms-of-use?no-nav', 'en', <TermsOfUseFrameLink key="" />],
  ['/website/privacy-notice-francais?no-nav', 'fr', <PrivacyNoticeFrameLink key="" />],
  ['/website/estrevale-collection-notice', 'fr', <CollectionNoticeLink key="" />],
  ['https://health.velmora.example/fr', 'fr', <HealthMinistryLink key="" />],
  [
    'https://gov.montverre.example/en',
    'fr',
    <RegionGovernmentLink key="" region="VM-MV" locale="ewo" />,
  ],
  ['https://gov.aurelle.example', 'fr', <RegionGovernmentLink key="" region="VM-AU" />],
  ['mailto:support@solvanehealth.example', 'en', <SupportMailLink key="" />],
  ['mailto:info@solvanehealth.example', 'en', <InfoMailLink key="" text="Write to us" />],
])('a link component renders the URL %s in the locale %s', async (href, locale, link) => {
  await renderScreen(link, { locale });
  const anchor = await screen.findByRole('link');
  // Removes the test page's own origin, so that a row can give a company address as a path. The
  // mail addresses contain no origin and are compared whole.
  expect(anchor.getAttribute('href')?.replace(location.origin, '')).toBe(href);
});

test('a legal link opens a new tab that has no access to the app’s window', async () => {
  await renderScreen(<DisclaimerLink />);
  const anchor = await screen.findByRole<HTMLAnchorElement>('link', {
    name: 'Notice of Disclaimer',
  });
  // "noopener" leaves the new page without a window.opener, and "noreferrer" withholds the address
  // of the page it came from.
  expect([anchor.target, anchor.rel]).toEqual(['_blank', 'noopener noreferrer']);
});
