/*
 * Runs a search text against the library's pages or the feed's items and returns the hits. Both
 * hooks first fetch a prepared search function from a module-level cache and then memoize its
 * result, so typing repeats only the lookup and not the indexing.
 */
import { useEffect, useMemo } from 'react';
import { keyByReference, type ResourceQueryResult } from '@/core/query';
import type { FeedItem, Library } from '@/feed';
import type { RawComposition } from '@/fhir';
import { checkStaleContent } from '../feedWidgets';
import type { SearchHit } from '../searchHighlights';
import {
  buildCompositionSearchIndex,
  buildFeedSearchIndex,
  searchCompositionIndex,
  searchFeedIndex,
} from './searchIndex';

type Search<Entry> = (searchText: string | undefined) => SearchHit<Entry>[];

/**
 * Caches the search index outside React, because the results are remounted for each search. The
 * query cache returns the same object for an unchanged record, so an index is valid as long as its
 * entries are the same objects.
 */
function keptWhileUnchanged<Entry extends object>(prepare: (entries: Entry[]) => Search<Entry>) {
  const searches = new WeakMap<Entry, { entries: Entry[]; search: Search<Entry> }>();
  return (entries: Entry[] = []): Search<Entry> => {
    // The first entry serves as the weak key, so a cached index can be garbage-collected together
    // with its records.
    const [first] = entries;
    if (!first) return () => [];
    const known = searches.get(first);
    // The comparison is by identity and order. After [a, b], the list [a, b, c] fails on length
    // and [a, d] fails at place 1, and both then replace the index stored under a. Without a known
    // index, undefined never equals a length.
    const isCurrent =
      known?.entries.length === entries.length &&
      known.entries.every((entry, place) => entry === entries[place]);
    if (isCurrent) return known.search;
    const search = prepare(entries);
    searches.set(first, { entries, search });
    return search;
  };
}

const searchInPages = keptWhileUnchanged<RawComposition>((related) => {
  const index = buildCompositionSearchIndex({ related });
  // The index and the lookup table come from the same list, so they must be built together.
  const byReference = keyByReference(related);
  return (searchText) => searchCompositionIndex(index, searchText, byReference);
});

const searchInItems = keptWhileUnchanged<FeedItem>((items) => {
  const index = buildFeedSearchIndex(items);
  const byId = Object.fromEntries(items.map((item) => [item.id, item]));
  return (searchText) => searchFeedIndex(index, searchText, byId);
});

export function useLibraryHits(library: Library | undefined, searchText: string | undefined) {
  const search = searchInPages(library?.related);
  return useMemo(() => search(searchText), [search, searchText]);
}

export function useFeedHits(
  { data, loading, error }: ResourceQueryResult<FeedItem[]>,
  searchText: string | undefined,
) {
  // The second argument is true only while there is nothing to show; a refetch that keeps the old
  // data passes false.
  useEffect(
    () => checkStaleContent(data, loading && !data, false, Boolean(error), error),
    [data, loading, error],
  );
  const search = searchInItems(data);
  return useMemo(() => search(searchText), [search, searchText]);
}
