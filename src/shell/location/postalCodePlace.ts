import { stringifyQuery } from '@/core/query';
import { type Audience, isAudience } from '@/state';
import { isJsonObject } from '@/vocabulary';
import { getFromCloud } from './getFromCloud';

type Coordinates = { latitude?: number; longitude?: number };

/** Returns the audience tags for a postal code, or an empty array for an unknown code. */
export async function fetchPostalCodeAudiences(postalCode: string): Promise<Audience> {
  const reply = await getFromCloud<{ audiences: Audience }>(
    `postalCodeAudience?${stringifyQuery({ postalCode })}`,
    ({ audiences }) => isAudience(audiences),
  );
  return reply?.audiences ?? [];
}

/** Returns an empty object for an unknown code. */
export async function fetchPostalCodeCoordinates(postalCode: string): Promise<Coordinates> {
  const reply = await getFromCloud<{ coordinates: Coordinates }>(
    `postalCodeCoordinates?${stringifyQuery({ postalCode })}`,
    ({ coordinates }) =>
      isJsonObject(coordinates) &&
      [coordinates.latitude, coordinates.longitude].every(
        (part) => typeof (part ?? 0) === 'number',
      ),
  );
  return reply?.coordinates ?? {};
}
