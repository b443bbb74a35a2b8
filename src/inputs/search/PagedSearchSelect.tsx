/*
 * Offers the results of a paged search as options of a select. The typed text and the default
 * query form the current search, whose pages are requested one at a time and stored in a cache
 * that belongs to the component. The options are derived from the cache on every render, so a
 * stored page appears after a forced render. Opening the list, changing the search and reaching
 * the end of the list can each trigger a request.
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import type { QueryParameters } from '@/core/query';
import type { RequestDescription } from '@/core/requests';
import type { InputOption } from '../inputProps';
import { SelectInput, type SelectInputProps } from '../select/SelectInput';
import { type PageQuery, SearchPageCache, type SearchResponse } from './searchPageCache';
import { useDebouncedCallback } from './useDebouncedCallback';
import { useSearchRequest } from './useSearchRequest';

export type PagedSearchProps = SelectInputProps & {
  api: (query: PageQuery) => RequestDescription;
  /**
   * Gets `undefined` as long as no page of the search is cached.
   */
  toOptions: (response: SearchResponse | undefined) => readonly InputOption[] | undefined;
  defaultQuery?: QueryParameters & Partial<Pick<PageQuery, 'page' | 'pageSize'>>;
  fetchOnMount?: boolean;
  /** Shows every result, even if its label does not contain the typed text. */
  disableSelectFilter?: boolean;
  cacheExpMs?: number;
};

const debounceInMs = 200;

/** A select over a REST search, which loads the next page when its list is scrolled to the end. */
export function PagedSearchSelect(props: PagedSearchProps) {
  const { api, toOptions, defaultQuery, fetchOnMount, disableSelectFilter, cacheExpMs, ...select } =
    props;
  // The initializer runs once, so a later change of `cacheExpMs` has no effect on a mounted
  // select.
  const [cache] = useState(() => new SearchPageCache(cacheExpMs));
  // The cache is changed in place, which React does not notice.
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const { search, isLoading, failure } = useSearchRequest<SearchResponse>('result');
  const { page: firstPage = 0, pageSize = 20 } = defaultQuery ?? {};
  const [text, setText] = useState('');
  const start = { ...defaultQuery, pageSize, page: text ? 0 : firstPage, _text: text };

  // An empty response is stored as `{}`, so that the page counts as loaded.
  const load = (query: PageQuery) => {
    if (cache.getSinglePageCache(query)) return;
    search(api(query), (response) => {
      cache.setCache(query, response ?? {});
      rerender();
    });
  };
  /** Loads the first page that is missing or expired, so that no page is skipped. */
  const loadMore = () => {
    // The start page is due even without a known total, which counts as 0 until a page is cached.
    let { page } = start;
    while (cache.getSinglePageCache({ ...start, page })) page += 1;
    const total = cache.getAllPageCache(start)?.total ?? 0;
    const isDue = page === start.page || (page - 1) * pageSize < total;
    if (isDue && !isLoading) load({ ...start, page });
  };

  const base = SearchPageCache.getBaseQuery(start);
  // Unless `fetchOnMount` is set, nothing is requested before the list is first opened.
  const [isActive, setIsActive] = useState(fetchOnMount);
  // The effect event reads the latest query and `isActive` without making them dependencies.
  // Becoming active therefore does not load by itself.
  const loadStart = useEffectEvent(() => isActive && load(start));
  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when the search changes.
  useEffect(() => void loadStart(), [base]);
  const searchSoon = useDebouncedCallback(setText, debounceInMs);

  const found = toOptions(cache.getAllPageCache(start)) ?? [];
  // Chosen values that are not in the loaded pages are added as options, so that the select still
  // knows their labels. Plain strings carry no label and are left out.
  const missing = [select.value ?? []]
    .flat()
    .flatMap((chosen) =>
      typeof chosen === 'string' ? [] : { code: String(chosen.value), display: chosen.label },
    )
    .filter(({ code }) => !found.some((option) => option.code === code));
  return (
    <SelectInput
      {...select}
      isSearchable
      isLoading={isLoading}
      options={[...missing, ...found]}
      filterOption={disableSelectFilter ? () => true : undefined}
      noOptionsMessage={failure}
      onOpen={() => {
        setIsActive(true);
        // The effect does not run again for `isActive`, so the first page is requested here; a
        // cached page is not requested twice.
        load(start);
      }}
      onSearch={searchSoon}
      onListEnd={loadMore}
    />
  );
}
