/*
 * Returns a function that starts the main screens' queries ahead of time and waits for none of
 * them. The hook reads brand and locale while rendering, since the returned function cannot call
 * hooks itself. That function adds the region, the draft setting and possibly another locale, then
 * sends the feed, plan definition, composition and category queries side by side.
 */
import {
  type QueryParameters,
  type ResourceDocument,
  stringifyQuery,
  useQueryClient,
} from '@/core/query';
import { runtimeConfig } from '@/core/settings';
import type { ContentStatus } from '@/state';
import { appLogger } from '@/vocabulary';
import { Category } from './category';
import { compositionsQuery } from './compositionsQuery';
import { feedListResource } from './feedResources';
import { PlanDefinitionResource } from './planDefinitionResource';
import { updatesSince } from './updatesSince';
import { useContentQueryParams } from './useContentQueryParams';

type PreloadContent = (
  region: string | null | undefined,
  contentStatus: ContentStatus,
  locale?: string,
) => void;

const newestFirst = { _sort: 'pubDate:DESC' };
const screens = [
  'status',
  'alert',
  'self-check',
  'recommendation',
  'travel',
  'tracker:complete',
  'tracker:recommendation',
];

/**
 * Fills the query cache with the content of the main screens, so that they open at once and
 * offline. The parameters must equal those of the screens' own queries, or the screens would not
 * find the replies in the cache.
 */
export function usePreloadContent(): PreloadContent {
  const client = useQueryClient();
  const contentParams = useContentQueryParams();

  return (region, contentStatus, locale = contentParams.locale) => {
    // Each query catches its own error, so a failure is logged without stopping the others, and
    // the returned promise can be ignored.
    const load = (query: ResourceDocument, qs: QueryParameters) =>
      client
        .query({ query, variables: { qs: stringifyQuery(qs) } })
        .catch((error) => appLogger.warn(error, 'Failed to preload'));

    // contentParams was built without a region or a status, so both are set here, in the same form
    // as useContentQueryParams gives them.
    const base = {
      ...contentParams,
      includeDraftContent: contentStatus === 'draft' ? 'true' : undefined,
      region: region ?? undefined,
      locale,
    };
    load(feedListResource, { ...base, ...newestFirst, screen: 'home' });
    // updatesSince returns the start of a day, not the current time a month ago, so repeated calls
    // on one day ask for the same range.
    load(feedListResource, {
      ...base,
      ...newestFirst,
      screen: 'updates',
      pubDate_gt: updatesSince(),
    });
    for (const screen of screens) load(feedListResource, { ...base, ...newestFirst, screen });
    load(PlanDefinitionResource, base);
    load(compositionsQuery, base);
    // Categories are queried without the common parameters, as in useCategories.
    load(Category, { _sort: 'priority:DESC' });

    // Here the country's library and status texts are loaded in addition to the region's.
    // `country` differs from `base` in the region only.
    if (runtimeConfig.isVelmoraApp) {
      const country = { ...base, region: 'VM' };
      load(compositionsQuery, country);
      load(feedListResource, { ...country, ...newestFirst, screen: 'status' });
    }
  };
}
