/*
 * Renders FeedCard with various links and checks the anchor that results: its address, its target
 * and the ref that the caller receives. Links that cannot be used must leave the content without
 * an anchor.
 */
import { screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { FeedCard } from '.';

// The parameter from goes after an existing query but before a fragment, and a from that is
// already there is kept. Addresses with a scheme stay unchanged.
test.each([
  ['/stats', '/stats?from=/home'],
  ['/resources/4?tab=2', '/resources/4?tab=2&from=/home'],
  ['/resources/4#masks', '/resources/4?from=/home#masks'],
  ['/updates/5?from=/search', '/updates/5?from=/search'],
  ['tel:811', 'tel:811'],
  ['https://health.example/faq?lang=fr', 'https://health.example/faq?lang=fr'],
])('FeedCard with the link %j leads to %j', (link, expected) => {
  const ref = createRef<HTMLAnchorElement>();
  renderInKit(
    <FeedCard link={link} ref={ref}>
      Masks
    </FeedCard>,
  );
  expect(screen.getByRole('link', { name: 'Masks' })).toBe(ref.current);
  expect(ref.current?.getAttribute('href')).toBe(expected);
  // Only web addresses open a new tab; a tel: link and the app's own screens don't.
  expect(ref.current?.target).toBe(expected.startsWith('https') ? '_blank' : '');
});

test.each([undefined, null, 'javascript:alert(1)'])('FeedCard renders no link for %j', (link) => {
  const { container } = renderInKit(<FeedCard link={link}>Masks</FeedCard>);
  expect(screen.getByText('Masks')).toBeTruthy();
  expect(container.querySelector('a')).toBeNull();
});
