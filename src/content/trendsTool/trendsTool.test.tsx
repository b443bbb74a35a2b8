/*
 * Checks the trends tool's URL and the card that links to it, with settings from a fake back end.
 * The card test renders with a minimal store and a mocked logger, then follows the link's focus,
 * scrolling and click.
 */
import { fireEvent, screen } from '@testing-library/react';
import { Map as ImmutableMap } from 'immutable';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsContext } from '@/core/analytics';
import { fetchFromBackend } from '@/testing/fetchFromBackend';
import { renderInKit } from '@/testing/renderInKit';
import { buildTrendsToolUrl, TrendsToolCard } from '.';

// The fake back end supplies the runtime settings.
beforeEach(async () => {
  // Must finish before a test builds a URL, because a missing setting yields an empty one.
  await fetchFromBackend();
});

test.each([
  { locale: 'en', tags: ['everyone', 'geo:prov:ev'], page: '/en?HR=1&mapOpen=false' },
  { locale: 'fr', tags: [], page: '/fr?HR=1&mapOpen=false' },
  {
    locale: 'en',
    tags: ['geo:hruid:12', 'web', 'geo:hruid:34'],
    page: '/en?HR=12%2C34&mapOpen=false',
  },
  { locale: 'es', isNew: true, tags: [], page: '/redirect/?source=Solvane&location=1' },
  {
    locale: 'fr',
    isNew: true,
    tags: ['geo:hruid:7'],
    page: '/redirige/?location=7&source=Solvane',
  },
])('the trends tool opens $page for $locale and $tags', ({ locale, tags, isNew = false, page }) => {
  const url = buildTrendsToolUrl(locale, tags, isNew);
  // Compares only the end, so the host is left open; the URL is also the failure message.
  expect(url.endsWith(page), url).toBe(true);
});

test('TrendsToolCard scrolls into view when a link leads to it, and logs a click', () => {
  // Has to precede the rendering, since the card reads the query only on mount.
  window.history.replaceState(null, '', '/stats?dasmere=true');
  // The flag selects the redirect page and the tag supplies region 7, which explains the logged
  // `to` below.
  const omv = { audience: ['geo:hruid:7'], appConfig: { features: { newPulseBoardUrl: true } } };
  const logEvent = vi.fn();
  const scrollIntoView = vi.spyOn(Element.prototype, 'scrollIntoView');
  renderInKit(
    <Provider store={createStore(() => ImmutableMap({ omv }))}>
      <AnalyticsContext value={{ logEvent }}>
        <TrendsToolCard />
      </AnalyticsContext>
    </Provider>,
  );
  const link = screen.getByRole('link', { name: /in your area.*Opens in a new tab/ });
  expect(document.activeElement).toBe(link);
  expect(scrollIntoView).toHaveBeenCalledWith({ block: 'center' });

  // Stops the test DOM from following the link. The event still bubbles, so React's click handler
  // runs.
  link.addEventListener('click', (event) => event.preventDefault());
  fireEvent.click(link);
  expect(logEvent).toHaveBeenCalledWith('External Link Clicked', {
    from: '/stats?dasmere=true',
    to: expect.stringContaining('?location=7&source=Solvane'),
  });
});
