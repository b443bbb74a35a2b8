import { pathSegment } from '@/core/safety';
import type { RawBundle, RawResource } from '@/fhir';
import { getFromCloud } from './getFromCloud';

/** A Bundle of FHIR Locations; an empty object for a 404. */
export async function fetchVaccineLocations(): Promise<Partial<RawBundle>> {
  const bundle = await getFromCloud<RawBundle>(
    'vaccine/locations',
    // FHIR leaves `entry` out when a search finds nothing.
    ({ resourceType, entry }) => (entry ? Array.isArray(entry) : resourceType === 'Bundle'),
  );
  return bundle ?? {};
}

/** An empty object for an unknown clinic. */
export async function fetchVaccineLocation(id: string): Promise<Partial<RawResource>> {
  const location = await getFromCloud<RawResource>(
    `vaccine/location/${pathSegment(id)}`,
    (reply) => typeof reply.id === 'string',
  );
  return location ?? {};
}
