import { regionNames } from '@/vocabulary';

/** The name of the region that published a feed item, or the country's name without a region. */
export const feedRegionLabel = (region?: string | null) =>
  regionNames[region ?? ''] ?? regionNames.VMCode;
