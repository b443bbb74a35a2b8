/*
 * Merges two feed queries, one for the country and one for the user's region, into the tabs, items
 * and status of one page. Region items that repeat a country item are dropped, and outside the
 * province's edition, whether any remain decides the default tab and whether there are tabs at
 * all.
 */
import { useEffect, useState } from 'react';
import { checkStaleContent } from '@/content/feedWidgets';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { useRegionFeed } from '@/feed';
import { selectProvince } from '@/state';
import { country } from '../figures/areas';
import { byPriority } from './StatsFeedItems';

/** Loads the published statistics of the country and the user's region, and holds the open tab. */
export function useStatusLists() {
  const { isEVApp } = runtimeConfig;
  const region = useAppSelector(selectProvince) ?? country.code;
  const ofCountry = useRegionFeed('status', { region: country.code }, { skip: isEVApp });
  const ofRegion = useRegionFeed('status');

  const countryItems = ofCountry.data ?? [];
  // With country ids 1 and 2 and region ids 2 and 3, only 3 stays. An item without a contentId
  // cannot be compared, so it is kept.
  const regionItems = (ofRegion.data ?? []).filter(
    ({ contentId }) => !contentId || !countryItems.some((item) => item.contentId === contentId),
  );

  const defaultTab = isEVApp || regionItems.length > 0 ? region : country.code;
  const [choice, setChoice] = useState({ defaultTab, tab: defaultTab });
  // Setting state during render makes React render again before it paints. The user's choice
  // therefore lasts until the default changes, for instance when the region's first items arrive.
  if (choice.defaultTab !== defaultTab) setChoice({ defaultTab, tab: defaultTab });
  const items = byPriority(choice.tab === country.code && !isEVApp ? countryItems : regionItems);

  const loading = ofCountry.loading || ofRegion.loading;
  const error = ofCountry.error ?? ofRegion.error;
  useEffect(() => checkStaleContent(items, loading, true, Boolean(error), error));

  return {
    tabs: isEVApp || defaultTab === country.code ? [] : [region, country.code],
    tab: choice.tab,
    selectTab: (tab: string) => setChoice({ defaultTab, tab }),
    items,
    loading,
    error,
    refetch: () => Promise.all([ofRegion.refetch(), !isEVApp && ofCountry.refetch()]),
  };
}
