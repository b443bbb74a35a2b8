/*
 * Wraps a raw FHIR slot, with its capacity and repetition settings kept in extensions beside the
 * standard fields. Most properties map straight to one stored value. The weekdays need conversion
 * between an array and one joined text, so they have hand-written accessors instead of an entry in
 * the property table.
 */
import type { ValueOf } from '@/vocabulary';
import { readLocalTime } from '../base/localTime';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

export const SLOT_TOTAL_CAPACITY_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-total-capacity`;
export const SLOT_USED_CAPACITY_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-used-capacity`;
export const SLOT_REPEAT_TYPE_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-repeat-type`;
export const SLOT_REPEAT_UNTIL_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-repeat-until`;
export const SLOT_REPEAT_WEEK_DAYS_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-repeat-week-days`;
export const SLOT_REPEAT_SOURCE_ID = `${MODEL_URL_BASE}/fhir/StructureDefinition/slot-repeat-source-id`;

export const SlotStatus = {
  busy: 'busy',
  free: 'free',
  busyUnavailable: 'busy-unavailable',
  busyTenative: 'busy-tentative',
  enteredInError: 'entered-in-error',
} as const;
export type SlotStatus = ValueOf<typeof SlotStatus>;

export type RawSlot = RawResource & {
  status?: string;
  start?: string;
  end?: string;
  overbooked?: boolean;
  schedule?: RawReference;
  serviceType?: RawCodeableConcept[];
};

/**
 * Shared by the repetition settings alone; the two capacities are declared without it.
 */
const removeEmpty = { removeEmpty: true };
/**
 * Declared outside the class so that both weekday accessors go through the same extension.
 */
const joinedWeekDays = extensionProperty(SLOT_REPEAT_WEEK_DAYS_URL, 'valueCode', removeEmpty);

/** One bookable interval of a schedule. */
export class Slot extends withProperties(
  DomainResource<RawSlot>,
  ['start', 'end', 'overbooked', 'schedule', 'status', 'serviceType'],
  {
    totalCapacity: extensionProperty(SLOT_TOTAL_CAPACITY_EXT_URL, 'valueInteger'),
    usedCapacity: extensionProperty(SLOT_USED_CAPACITY_EXT_URL, 'valueInteger'),
    repeatType: extensionProperty(SLOT_REPEAT_TYPE_EXT_URL, 'valueCode', removeEmpty),
    repeatUntil: extensionProperty(SLOT_REPEAT_UNTIL_URL, 'valueDate', removeEmpty),
    repeatSourceId: extensionProperty(SLOT_REPEAT_SOURCE_ID, 'valueString', removeEmpty),
  },
) {
  static readonly resourceType = 'Slot';

  /**
   * A slot without an end never expires, and one that ends at this very millisecond has not
   * expired yet. The answer depends on the clock, so it can change between two reads.
   */
  get isExpired(): boolean {
    return this.end ? Date.now() > readLocalTime(this.end) : false;
  }

  get repeatWeekDays(): string[] {
    const joined = joinedWeekDays.read(this.resource);
    // The test for empty text matters, since splitting it would give an array with one empty
    // string instead of no days. Each read returns a new array, so changes to it are not stored.
    return joined ? joined.split(',') : [];
  }

  set repeatWeekDays(days: readonly string[] | null | undefined) {
    // Joins `mon` and `wed` to `mon,wed`, so a day code must not contain a comma. Null and
    // undefined both reach `write` as undefined, and an empty array as empty text.
    joinedWeekDays.write(this.resource, days?.join(','));
  }
}
