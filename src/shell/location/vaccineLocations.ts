import { pathSegment } from '@/core/safety';
import type { RawBundle, RawResource } from '@/fhir';
import { getFromCloud } from './getFromCloud';

/** A bundle of FHIR Locations; empty when the back end refuses. */
export async function fetchVaccineLocations(): Promise<Partial<RawBundle>> {
  return (await getFromCloud<RawBundle>('vaccine/locations')) ?? {};
}

export async function fetchVaccineLocation(id: string): Promise<Partial<RawResource>> {
  return (await getFromCloud<RawResource>(`vaccine/location/${pathSegment(id)}`)) ?? {};
}
