/*
 * Answers queries for the statistics of a country, its regions or one health region. `findAreas`
 * chooses the areas and leaves a health region to `findHealthRegion`, which derives a share from
 * the figures of the region around it. The route then cuts each time series at the start date.
 */
import { healthRegions, regions } from '../appConstants';
import { requireQuery } from '../checks';
import { type AreaStatistics, shareOf } from '../data/statistics';
import type { Call, Route } from '../route';

function findHealthRegion(id: string, { collections, locale }: Call): AreaStatistics[] {
  return regions.flatMap(({ code }) => {
    const all = healthRegions[code];
    const found = all.find((healthRegion) => healthRegion.id === id);
    const region = collections.statistics.find(({ regionId }) => regionId === code);
    // An unknown id, or a region without statistics, adds nothing to the result instead of raising
    // an error.
    if (!found || !region) return [];
    const share = shareOf(region, all.indexOf(found), all.length);
    return { ...share, regionId: id, regionName: found.name[locale] };
  });
}

function findAreas(call: Call): AreaStatistics[] {
  const { query, collections } = call;
  const country = requireQuery(query, 'country');
  const province = query.get('province');
  const healthRegion = query.get('healthRegion');
  // The order decides: `*` wins over a health region, which wins over a single province.
  if (province === '*')
    return collections.statistics.filter(({ regionId }) => regionId !== country);
  if (healthRegion) return findHealthRegion(healthRegion, call);
  return collections.statistics.filter(({ regionId }) => regionId === (province ?? country));
}

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/statistics',
    answer(call) {
      const startDate = call.query.get('startDate') ?? '';
      return {
        results: findAreas(call).map((area) => ({
          ...area,
          timeSeries: area.timeSeries.filter(({ date }) => date >= startDate),
        })),
      };
    },
  },
] satisfies Route[];
