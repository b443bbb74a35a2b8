/*
 * Reduces untyped FHIR JSON to the few clinic fields that are shown. Wrongly typed values become
 * undefined or are dropped from their list, so one bad optional field does not cost the whole
 * clinic.
 */
import { type RawContactPoint, Telecom } from '@/fhir';
import { isJsonObject } from '@/vocabulary';

export type Position = [latitude: number, longitude: number];

/** The fields of a clinic's FHIR Location that the screens show. */
export type VaccineClinicLocation = {
  id: string;
  name: string;
  description?: string;
  addressLines: string[];
  city?: string;
  phone?: string;
  bookingUrl?: string;
  hours?: string;
  /**
   * Missing unless both coordinates are numbers. A clinic without it is left out of the nearby
   * list.
   */
  position?: Position;
};

const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
const array = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/**
 * Tests the type and not truthiness, so a coordinate of 0 is kept.
 */
export function readPosition(point: unknown): Position | undefined {
  if (!isJsonObject(point)) return undefined;
  const { latitude, longitude } = point;
  return typeof latitude === 'number' && typeof longitude === 'number'
    ? [latitude, longitude]
    : undefined;
}

/** Returns undefined for a resource without an id or a name. */
export function readClinic(resource: unknown): VaccineClinicLocation | undefined {
  if (!isJsonObject(resource)) return undefined;
  const id = text(resource.id);
  const name = text(resource.name);
  if (!id || !name) return undefined;

  const address = isJsonObject(resource.address) ? resource.address : {};
  // The cast checks nothing inside the entries, which is why the phone and URL values still pass
  // through `text`.
  const telecom = array(resource.telecom).filter(isJsonObject) as RawContactPoint[];
  return {
    id,
    name,
    description: text(resource.description),
    addressLines: array(address.line).flatMap((line) => text(line) ?? []),
    city: text(address.city),
    phone: text(Telecom.getPhone(telecom)?.value),
    bookingUrl: text(Telecom.getUrl(telecom)?.value),
    hours: text(resource.availabilityExceptions),
    position: readPosition(resource.position),
  };
}
