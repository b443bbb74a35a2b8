import { regionNames } from '@/vocabulary';

/** Whose content it is: the region's, or else the country's. */
export const feedRegionLabel = (region?: string | null) =>
  regionNames[region ?? ''] ?? regionNames.VMCode;
