import { stringifyQuery } from '@/core/query';
import { isAudience } from '@/state';
import { getFromCloud } from './getFromCloud';

/** The audience tags of the region that a postal code lies in. */
export async function fetchPostalCodeAudiences(postalCode: string): Promise<readonly string[]> {
  const reply = await getFromCloud<{ audiences?: unknown }>(
    `postalCodeAudience?${stringifyQuery({ postalCode })}`,
  );
  return isAudience(reply?.audiences) ? reply.audiences : [];
}

export async function fetchPostalCodeCoordinates(
  postalCode: string,
): Promise<{ latitude?: number; longitude?: number }> {
  const reply = await getFromCloud<{ coordinates?: { latitude: number; longitude: number } }>(
    `postalCodeCoordinates?${stringifyQuery({ postalCode })}`,
  );
  return reply?.coordinates ?? {};
}
