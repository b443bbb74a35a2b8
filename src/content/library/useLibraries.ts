import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { useCompositions } from '@/feed';
import { selectContentStatus, selectProvince } from '@/state';

/** The region's library and, except in the province's edition, the country's. */
export function useLibraries() {
  const province = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const skip = runtimeConfig.isEVApp;
  const region = useCompositions(province, contentStatus);
  const country = useCompositions('VM', contentStatus, { skip });
  const [regionRootId, countryRootId] = [region, country].map(({ data }) => data?.results[0]?.id);

  return {
    province,
    region: region.data,
    country: country.data,
    /**
     * False for a region without its own library: the server then returns the country's library for
     * both, with the same root page.
     */
    hasTwoLibraries: Boolean(regionRootId && countryRootId && regionRootId !== countryRootId),
    loading: region.loading || country.loading,
    /** Whether every library of the edition has loaded, from the cache or the server. */
    hasAll: Boolean(region.data && (skip || country.data)),
    error: region.error ?? country.error,
    refetch: () => Promise.all([region.refetch(), skip || country.refetch()]),
  };
}
