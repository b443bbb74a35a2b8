import { formatRegionName } from '@/shell/branding';
import { type RegionCode, regionCodes } from '@/vocabulary';

/**
 * The keys of the whole country: `code` in selects and feeds, `regionId` in replies, `nameKey` in
 * the tables of names.
 */
export const country = { code: 'VM', regionId: 'Velmora', nameKey: 'VMCode' } as const;

/** The `regionId` for returned travellers, whom the statistics count apart from any region. */
export const repatriated = 'Repatriated';

export const STATS_REGIONS: readonly RegionCode[] = [...regionCodes].sort();

/** The provinces from east to west, then the territories from west to east. */
// biome-ignore format: the provinces and the territories are on separate lines
export const LEGACY_REGION_ORDER: readonly string[] = [
  'VM-HD', 'VM-MR', 'VM-CH', 'VM-DV', 'VM-MV', 'VM-GL', 'VM-AU', 'VM-LK', 'VM-BR', 'VM-EV',
  'VM-LR', 'VM-FR', 'VM-PC',
  repatriated,
] satisfies (RegionCode | typeof repatriated)[];

/** Returns the name of the province, or the name of the country if `province` is missing. */
export const formatAreaName = (province?: string | null) =>
  formatRegionName(province || country.nameKey);

/** The options of a select: the whole country, then the given areas. */
export const areaOptions = (areas: readonly string[]) => [
  { value: country.code, label: formatAreaName() },
  ...areas.map((value) => ({ value, label: formatAreaName(value) })),
];
