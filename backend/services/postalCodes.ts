import { healthRegions, regions } from '../appConstants';
import { requireFound, requireQuery } from '../checks';
import { places } from '../data/places';
import type { Call, Route } from '../route';

/** The first letter tells the region, the digit after it the health region. */
function findRegion({ query }: Call) {
  const [, letter, digit] =
    /^([a-z])(\d)[a-z]/i.exec(requireQuery(query, 'postalCode').trim()) ?? [];
  const region = requireFound(
    regions.find(({ code }) => places[code].letter === letter?.toUpperCase()),
  );
  return { ...region, digit: Number(digit) };
}

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/postalCodeAudience',
    answer(call) {
      const { code, digit } = findRegion(call);
      const healthRegion = healthRegions[code][digit % healthRegions[code].length];
      return {
        audiences: [`geo:prov:${code.slice(3).toLowerCase()}`, `geo:hruid:${healthRegion?.id}`],
      };
    },
  },
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/postalCodeCoordinates',
    answer(call) {
      const { code, digit } = findRegion(call);
      const { latitude, longitude } = places[code];
      return {
        coordinates: { latitude: latitude + digit / 50, longitude: longitude - digit / 50 },
      };
    },
  },
] satisfies Route[];
