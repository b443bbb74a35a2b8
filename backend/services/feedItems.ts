import { requireFound } from '../checks';
import type { StoredFeedItem } from '../data/feedItems';
import type { Call, Route } from '../route';
import { sorted } from '../sorted';
import { withLocalLinks } from '../withLocalLinks';

/** Gives a feed item without a publication date the current time. */
const dated = (item: StoredFeedItem) => ({ pubDate: new Date().toISOString(), ...item });

function isAskedFor(item: ReturnType<typeof dated>, { query, locale }: Call): boolean {
  const region = query.get('region');
  const title = query.get('title_contains') ?? '';
  const after = query.get('pubDate_gt');
  return (
    (['screen', 'brand'] as const).every(
      (name) => !query.get(name) || !item[name] || item[name] === query.get(name),
    ) &&
    // Compares `item.locale` with `call.locale`, not with the query's: `call.locale` is English if
    // the query asks for a language without content.
    (!query.get('locale') || !item.locale || item.locale === locale) &&
    // Every region also gets the items for the whole country.
    (!region || !item.region || item.region === 'VM' || item.region === region) &&
    (item.status !== 'draft' || query.get('includeDraftContent') === 'true') &&
    item.title.toLowerCase().includes(title.toLowerCase()) &&
    (!after || Date.parse(item.pubDate) > Date.parse(after))
  );
}

export default [
  {
    method: 'GET',
    path: '/feed/feed-items',
    answer(call) {
      const items = call.collections.feedItems.map(dated).filter((item) => isAskedFor(item, call));
      return withLocalLinks(sorted(items, call.query), call.origin);
    },
  },
  {
    method: 'GET',
    path: '/feed/feed-items/:id',
    answer({ params, collections, origin }) {
      const item = requireFound(collections.feedItems.find(({ id }) => String(id) === params.id));
      return withLocalLinks(dated(item), origin);
    },
  },
] satisfies Route[];
