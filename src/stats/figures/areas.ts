import { formatRegionName } from '@/shell/branding';
import { type RegionCode, regionCodes } from '@/vocabulary';

/** The whole country's key in selects and feeds, in replies, and in tables of names. */
export const country = { code: 'VM', regionId: 'Velmora', nameKey: 'VMCode' } as const;

/** The `regionId` of the travellers who are counted apart from any region. */
export const repatriated = 'Repatriated';

export const STATS_REGIONS: readonly RegionCode[] = [...regionCodes].sort();

/** The provinces from east to west, then the territories from west to east. */
// biome-ignore format: one line for each group
export const LEGACY_REGION_ORDER: readonly string[] = [
  'VM-HD', 'VM-MR', 'VM-CH', 'VM-DV', 'VM-MV', 'VM-GL', 'VM-AU', 'VM-LK', 'VM-BR', 'VM-EV',
  'VM-LR', 'VM-FR', 'VM-PC',
  repatriated,
] satisfies (RegionCode | typeof repatriated)[];

/** Without a province, the name of the country. */
export const formatAreaName = (province?: string | null) =>
  formatRegionName(province || country.nameKey);

/** The options of a select: the whole country, then the given areas. */
export const areaOptions = (areas: readonly string[]) => [
  { value: country.code, label: formatAreaName() },
  ...areas.map((value) => ({ value, label: formatAreaName(value) })),
];
