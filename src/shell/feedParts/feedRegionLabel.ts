import { regionNames } from '@/vocabulary';

/** The name of the region that published a feed item. Without `region`, the country's name. */
export const feedRegionLabel = (region?: string | null) =>
  regionNames[region ?? ''] ?? regionNames.VMCode;
