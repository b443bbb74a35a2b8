import { fetchPostalCodeCoordinates, fetchVaccineLocations } from '@/shell/location';
import { type Position, readClinic, readPosition, type VaccineClinicLocation } from './readClinic';

const mostClinics = 50;

export type NearbyClinic = {
  location: VaccineClinicLocation;
  position: Position;
  distanceInMeters: number;
};

export type ClinicSearch = { origin: Position; clinics: NearbyClinic[] };

/** Returns the clinics nearest to a postal code, or undefined for an empty or unknown code. */
export async function searchClinics(postalCode: string): Promise<ClinicSearch | undefined> {
  if (!postalCode) return undefined;
  const origin = readPosition(await fetchPostalCodeCoordinates(postalCode));
  if (!origin?.some(Boolean)) return undefined;

  const { resourceType, entry } = await fetchVaccineLocations();
  if (!resourceType && !entry) throw new Error('The list of clinics was not found');
  const locations = (entry ?? []).flatMap((row) => readClinic(row?.resource) ?? []);
  if (entry?.length && locations.length === 0) throw new Error('No clinic of the list can be read');

  const clinics = locations
    .flatMap((location): NearbyClinic | [] => {
      const { position } = location;
      if (!position) return [];
      return { location, position, distanceInMeters: metersBetween(origin, position) };
    })
    // The sort is stable: equal distances keep the Bundle's order.
    .sort((a, b) => a.distanceInMeters - b.distanceInMeters)
    .slice(0, mostClinics);
  return { origin, clinics };
}

const earthRadiusInMeters = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Computes the distance by the haversine formula. Leaflet has a function for it, but the list
 * should not wait for the map's code.
 */
function metersBetween([fromLat, fromLng]: Position, [toLat, toLng]: Position): number {
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const latitudes = Math.cos(radians(fromLat)) * Math.cos(radians(toLat));
  const half = haversine(toLat - fromLat) + latitudes * haversine(toLng - fromLng);
  return 2 * earthRadiusInMeters * Math.asin(Math.sqrt(half));
}
