import { useEffect, useMemo } from 'react';
import { keyByReference, type ResourceQueryResult } from '@/core/query';
import type { FeedItem, Library } from '@/feed';
import { checkStaleContent } from '../feedWidgets';
import {
  buildCompositionSearchIndex,
  buildFeedSearchIndex,
  type SearchIndex,
  searchCompositionIndex,
  searchFeedIndex,
} from './searchIndex';

const indexes = new WeakMap<
  object,
  { entries: readonly object[]; index: SearchIndex | undefined }
>();

/**
 * The results are mounted anew for each search, and the index must outlive them. The query cache
 * returns the same object for an unchanged record, so the same entries mean the same text.
 */
function indexOf(entries: readonly object[], build: () => SearchIndex | undefined) {
  const [first] = entries;
  if (!first) return undefined;
  const known = indexes.get(first);
  const isCurrent =
    known?.entries.length === entries.length &&
    known.entries.every((entry, place) => entry === entries[place]);
  if (isCurrent) return known.index;
  const index = build();
  indexes.set(first, { entries, index });
  return index;
}

export function useLibraryHits(library: Library | undefined, searchText: string | undefined) {
  return useMemo(() => {
    const pages = library?.related ?? [];
    const index = indexOf(pages, () => buildCompositionSearchIndex(library));
    return searchCompositionIndex(index, searchText, keyByReference(pages));
  }, [library, searchText]);
}

export function useFeedHits(
  { data, loading, error }: ResourceQueryResult<FeedItem[]>,
  searchText: string | undefined,
) {
  useEffect(
    () => checkStaleContent(data, loading && !data, false, Boolean(error), error),
    [data, loading, error],
  );
  return useMemo(() => {
    const items = data ?? [];
    const index = indexOf(items, () => buildFeedSearchIndex(items));
    return searchFeedIndex(
      index,
      searchText,
      Object.fromEntries(items.map((item) => [item.id, item])),
    );
  }, [data, searchText]);
}
