/*
 * Gives the audience tags or the coordinates for a postal code. Both routes locate the code in the
 * same way first.
 */
import { requireFound, requireQuery } from '../checks';
import { places } from '../data/places';
import { locatePostalCode } from '../locatePostalCode';
import type { Call, Route } from '../route';

const findRegion = ({ query }: Call) =>
  requireFound(locatePostalCode(requireQuery(query, 'postalCode')));

export default [
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/postalCodeAudience',
    answer(call) {
      const { code, healthRegionTag } = findRegion(call);
      // Drops the first three characters of the code: `AB-CD` gives `geo:prov:cd`.
      return {
        audiences: [`geo:prov:${code.slice(3).toLowerCase()}`, healthRegionTag],
      };
    },
  },
  {
    method: 'GET',
    path: '/cloud/api/v1/ombrivo/postalCodeCoordinates',
    answer(call) {
      const { code, digit } = findRegion(call);
      const { latitude, longitude } = places[code];
      // Each step of the digit moves the point by 0.02 in both directions: 5 adds 0.1 to the
      // latitude and takes 0.1 from the longitude.
      return {
        coordinates: { latitude: latitude + digit / 50, longitude: longitude - digit / 50 },
      };
    },
  },
] satisfies Route[];
