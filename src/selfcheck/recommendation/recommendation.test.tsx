/*
 * Renders the recommendation screen with a real store and query client, and replaces only `fetch`.
 * A test calls `open` with the user's tags and a query, then `answer` to let the feed arrive, so
 * it can also look at the screen while the feed is pending. The settings and the query cache are
 * shared by all tests, which is why the hooks prepare them each time. The last test needs no
 * screen and calls `shareText` directly.
 */
import { screen, waitFor } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { SnackbarProvider } from 'notistack';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { shellSliceReducers } from '@/core/appState';
import { languageReducer } from '@/core/language';
import { cachePersistor, QueryClientRoot } from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import { configureStore } from '@/core/store';
import type { FeedItem } from '@/feed';
import { setAudience } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { renderInKit } from '@/testing/renderInKit';
import RecommendationScreen from './RecommendationScreen';
import { shareText } from './shareText';

/**
 * The reference is also the only audience, so `item('a')` is meant for users with the tag 'a' and
 * has the title 'For a'. The id comes from the first character (97 for 'a'), so items used
 * together need different ones.
 */
const item = (reference: string, fields: Partial<FeedItem> = {}): FeedItem => ({
  id: reference.charCodeAt(0),
  guid: reference,
  screen: 'recommendation',
  title: `For ${reference}`,
  content: 'Rest',
  pubDate: '',
  audiences: [{ reference }],
  ...fields,
});

const { settings } = runtimeConfig;
/**
 * Replaced before each test, since a promise resolves only once. It may be called before or after
 * the request, which gets the items either way.
 */
let answer: (items: FeedItem[]) => void;

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // The query client stops the queries of an unmounted screen with a short delay.
  await new Promise((resolve) => setTimeout(resolve));
  // Without this, a feed kept from the previous test could appear before `answer` is called.
  await cachePersistor.purge();
  Object.assign(settings, { FEED_ENDPOINT: 'https://feed.test', API_ENDPOINT: 'https://api.test' });
  const feed = new Promise<FeedItem[]>((resolve) => {
    answer = resolve;
  });
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit = {}) => {
    // A request with a body gets its own audience back. Of the others, only the recommendation
    // feed waits for `answer`; the rest get an empty list at once.
    if (body) return Response.json({ audiences: JSON.parse(String(body)).audience });
    return Response.json(address.includes('screen=recommendation') ? await feed : []);
  });
});
afterEach(() => {
  // The test of the download buttons changes the brand on the shared settings object, and the
  // change would otherwise reach the tests after it.
  settings.BRAND = undefined;
});

function open(audience: string[], query = '') {
  const path = '/recommendation';
  const history = createMemoryHistory({ initialEntries: [path + query] });
  const store = configureStore({
    history,
    slices: { language: languageReducer, omv: covidAppReducer, ...shellSliceReducers },
    sagas: [],
  });
  // Dispatched before rendering, so the first render already has the tags.
  store.dispatch(setAudience(audience));
  renderInKit(
    <Provider store={store}>
      <QueryClientRoot>
        <SnackbarProvider>
          <RecommendationScreen
            location={history.location}
            history={history}
            match={{ url: path, path, params: {}, isExact: true }}
          />
        </SnackbarProvider>
      </QueryClientRoot>
    </Provider>,
  );
}

/**
 * Returns null instead of throwing, because one case expects no link.
 */
const continueLink = () => screen.queryByRole('link', { name: 'Go to Self-Check page' });

test.each([
  { query: '?from=/selfcheck', to: '/selfcheck' },
  { query: '', to: '/home' },
  { query: '?from=https://evil.example', to: '/home' },
  { query: '?from=recommendationCard', to: undefined },
])('RecommendationScreen at $query has a continue link to $to', async ({ query, to }) => {
  open(['everyone', 'a'], query);
  // The item that doesn't match comes first, so taking simply the first item would fail the test.
  answer([item('b'), item('a')]);
  expect(await screen.findByRole('heading', { name: 'For a' })).toBeDefined();
  // A missing link gives undefined, which is the `to` of the card's case.
  expect(continueLink()?.getAttribute('href')).toBe(to);
  expect(screen.queryAllByRole('button', { name: 'Back' })).toHaveLength(to ? 0 : 1);
});

// The emergency pattern finds '911' in the second tag and '-ER' in the third. The last case
// repeats the tag of the first, so only the brand can explain the missing button.
test.each([
  { tag: 'a', brand: 'VELMORA', count: 1 },
  { tag: 'call-911', brand: 'VELMORA', count: 0 },
  { tag: 'go-to-ER', brand: 'VELMORA', count: 0 },
  { tag: 'a', brand: 'EV', count: 0 },
])('the advice for $tag in $brand has $count download buttons', async ({ tag, brand, count }) => {
  settings.BRAND = brand;
  open(['everyone', tag]);
  answer([item(tag)]);
  await screen.findByRole('heading', { name: `For ${tag}` });
  expect(screen.queryAllByRole('button', { name: 'Download image' })).toHaveLength(count);
});

test('RecommendationScreen redirects only after a feed loads without matching items', async () => {
  open(['everyone', 'a']);
  // The feed is still pending here, so the heading proves that the screen doesn't redirect too
  // early.
  expect(await screen.findByRole('heading', { level: 1 })).toBeDefined();
  answer([item('b')]);
  await waitFor(() => expect(screen.queryByRole('heading', { level: 1 })).toBeNull());
});

test('the recommendation screen shows a 9-1-1 warning when the feed has no advice', async () => {
  // The `actionId` keeps the screen from redirecting, although the loaded feed is empty.
  open(['everyone', '911'], '?actionId=x');
  answer([]);
  expect((await screen.findByRole('alert')).textContent).toContain('9-1-1');
  // The title of a recommendation is a heading of level 2, so none may be there.
  expect(screen.queryByRole('heading', { level: 2 })).toBeNull();
});

// The French text has no Markdown link, so its sentence has to be recognised without one. In both
// languages the first sentence stays.
test.each([
  [
    'en',
    'Rest. **For more information** on where you can call for help, [click here](/resources/1).',
    'Rest.',
  ],
  [
    'fr',
    'Reposez-vous. Pour plus de renseignements sur où vous pouvez demander de l’aide, cliquez ici.',
    'Reposez-vous.',
  ],
])('shareText in the language %s leaves out the sentence with a link', (locale, content, words) => {
  expect(shareText(item('a', { locale, content }))).toBe(`For a\n\n${words}`);
});
