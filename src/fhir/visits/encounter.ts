/*
 * Records presence at a location as a raw FHIR encounter that is created at check-in and completed
 * at check-out. The times and status are held twice, once for the encounter and once for its first
 * location entry, and both steps write the two together. Check-in opens the periods with a start,
 * and check-out adds the end without touching that start.
 */
import type { ValueOf } from '@/vocabulary';
import { codedConcept } from '../base/codeableConcept';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawPeriod, RawReference, RawResource } from '../base/raw';
import { type Referable, Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import type { Location } from '../organizations/location';

export const ENCOUNTER_AUTO_CHECK_OUT_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/encounter-auto-check-out`;
export const ENCOUNTER_CHECK_IN_STATUS_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/encounter-check-in-status`;

export const EncounterStatus = {
  planned: 'planned',
  arrived: 'arrived',
  triaged: 'triaged',
  inProgress: 'in-progress',
  onleave: 'onleave',
  finished: 'finished',
  cancelled: 'cancelled',
} as const;
export type EncounterStatus = ValueOf<typeof EncounterStatus>;

/**
 * Status of one location entry within an encounter, kept apart from the status of the encounter: a
 * check-in sets `active` here but `arrived` there.
 */
export const EncounterLocationStatus = {
  planned: 'planned',
  active: 'active',
  reserved: 'reserved',
  completed: 'completed',
} as const;
export type EncounterLocationStatus = ValueOf<typeof EncounterLocationStatus>;

/**
 * `location` is a list, yet the code below reads and closes its first entry alone.
 */
export type RawEncounter = RawResource & {
  status?: string;
  type?: RawCodeableConcept[];
  subject?: RawReference;
  serviceProvider?: RawReference;
  appointment?: RawReference;
  period?: RawPeriod;
  location?: { location?: RawReference; status?: string; period?: RawPeriod }[];
};

/** A person's stay at a location, from check-in to check-out. */
export class Encounter extends withProperties(
  DomainResource<RawEncounter>,
  ['status', 'appointment'],
  {
    autoCheckOut: extensionProperty(ENCOUNTER_AUTO_CHECK_OUT_EXT_URL, 'valueBoolean'),
    checkInStatus: extensionProperty(ENCOUNTER_CHECK_IN_STATUS_EXT_URL, 'valueString'),
  },
) {
  static readonly resourceType = 'Encounter';
  /**
   * These concepts are shared by the whole program, so clone one before putting it into a resource
   * that may be edited.
   */
  static readonly ReasonCode = {
    locationDiaries: codedConcept('location-diaries', 'Location Diaries'),
    jzc: codedConcept('jzc', 'JZC Rapid Test'),
    rapid: codedConcept('rapid-screening', 'Rapid Test'),
  };

  /**
   * Starts the encounter as `arrived`, with `time` as the start of both the encounter and the
   * stay. The organisation that manages the location becomes the service provider, which is why a
   * location without one is refused.
   */
  static buildLocationDiariesCheckIn(
    subject: Referable,
    location: Location,
    time: string,
    checkInStatus?: string,
  ): Encounter {
    if (!location.managingOrganization)
      throw new Error('Location must have a managingOrganization');
    const encounter = new Encounter({
      status: EncounterStatus.arrived,
      type: [structuredClone(Encounter.ReasonCode.locationDiaries)],
      subject: Reference.to(subject),
      serviceProvider: location.managingOrganization,
      period: { start: time },
      location: [
        {
          location: Reference.to(location),
          status: EncounterLocationStatus.active,
          period: { start: time },
        },
      ],
    });
    // The check-in status is an extension rather than a plain field, so it is set through its
    // accessor once the encounter exists.
    encounter.checkInStatus = checkInStatus;
    return encounter;
  }

  get startTime(): string | undefined {
    return this.resource.period?.start;
  }

  get endTime(): string | undefined {
    return this.resource.period?.end;
  }

  /**
   * Returns the reference text of the first location entry, or undefined if any step on the way is
   * absent.
   */
  get locationRef(): string | undefined {
    return this.resource.location?.[0]?.location?.reference;
  }

  /**
   * Works once per encounter: a second call throws before anything changes, so the first end time
   * stands. Other statuses, `cancelled` and `planned` included, are accepted.
   */
  checkOut(time: string): void {
    if (this.status === EncounterStatus.finished)
      throw new Error('This encounter is already checked out');
    this.status = EncounterStatus.finished;
    // Spreading the old period keeps its start, and also works when there is no period yet.
    this.resource.period = { ...this.resource.period, end: time };

    const stay = this.resource.location?.[0];
    // An encounter without a location entry is still finished; there is just no stay to close.
    if (!stay) return;
    // `stay` is the object inside the resource, so these assignments change the encounter
    // directly.
    stay.status = EncounterLocationStatus.completed;
    stay.period = { ...stay.period, end: time };
  }
}
