import { requireFound } from '../checks';
import type { StoredFeedItem } from '../data/feedItems';
import type { Route } from '../route';
import { sorted } from '../sorted';

/** Notices without a date are always new. */
const dated = (item: StoredFeedItem) => ({ pubDate: new Date().toISOString(), ...item });

function isAskedFor(item: ReturnType<typeof dated>, query: URLSearchParams): boolean {
  const region = query.get('region');
  const title = query.get('title_contains') ?? '';
  const after = query.get('pubDate_gt');
  return (
    (['screen', 'locale', 'brand'] as const).every(
      (name) => !query.get(name) || !item[name] || item[name] === query.get(name),
    ) &&
    // What is for the whole country is for each region too.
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
    answer: ({ query, collections }) =>
      sorted(
        collections.feedItems.map(dated).filter((item) => isAskedFor(item, query)),
        query,
      ),
  },
  {
    method: 'GET',
    path: '/feed/feed-items/:id',
    answer: ({ params, collections }) =>
      dated(requireFound(collections.feedItems.find(({ id }) => String(id) === params.id))),
  },
] satisfies Route[];
