import { healthRegions } from '../healthRegions.ts';
import { regions } from '../regions.ts';
import { abbreviationText, nameText, type RegionText, symbolText } from '../regionText.ts';
import { allStatsTitleTexts } from '../statsTitleTexts.ts';

/** Every text that the tables of the regions hold, so that none is written twice. */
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
