import { healthRegions } from '../healthRegions.ts';
import { regions } from '../regions.ts';
import { abbreviationText, nameText, type RegionText, symbolText } from '../regionText.ts';
import { allStatsTitleTexts } from '../statsTitleTexts.ts';

/**
 * Messages that are built from the tables of regions and so cannot be found as literals in the
 * code.
 */
export const regionTexts = (): RegionText[] => [
  ...allStatsTitleTexts(),
  ...regions.flatMap((region) => [
    nameText(region),
    abbreviationText(region),
    ...[symbolText(region) ?? []].flat(),
    ...healthRegions[region.code].map(({ id, name }) => ({
      id: `omv.components.HealthRegionName.${id}`,
      ...name,
    })),
  ]),
];
