/*
 * Wraps a raw FHIR schedule, whose single actor list holds both the organisation and the location
 * it belongs to. Generated properties pick out one actor by resource type, so either can be read
 * or replaced without disturbing the other. Categories are stored in an extension, wrapped in an
 * object, and the accessors at the end unwrap them.
 */
import { extensionProperty, objectProperty } from '../base/properties';
import type { RawCodeableConcept, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';

export const SCHEDULE_NAME_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/schedule-name`;
export const SCHEDULE_TREL_VO_CATEGORIES = `${MODEL_URL_BASE}/fhir/StructureDefinition/schedule-trel-vo-categories`;

export type RawSchedule = RawResource & {
  active?: boolean;
  actor?: RawReference[];
  serviceType?: RawCodeableConcept[];
};

/** Property for the first actor of a resource type. Setting undefined removes the actor. */
function actorProperty(resourceType: string) {
  // The slash is part of the prefix, so that `Location/1` matches `Location` but a longer type
  // name starting the same way does not.
  const read = ({ actor }: RawSchedule) =>
    actor?.find(({ reference }) => reference?.startsWith(`${resourceType}/`));

  // Does not check the type of `reference`: one of another type would be stored, but `read` would
  // not find it afterwards.
  function write(schedule: RawSchedule, reference: RawReference | undefined): void {
    const actors = schedule.actor ?? [];
    const current = read(schedule);
    // The current actor is found by identity and replaced in its place. With undefined, the empty
    // array makes `flatMap` drop it, and the other actors stay as they are.
    if (current)
      schedule.actor = actors.flatMap((actor) => (actor === current ? reference || [] : actor));
    else if (reference) schedule.actor = [...actors, reference];
    else if (actors.length === 0) delete schedule.actor;
  }
  return { read, write };
}

const storedCategories = objectProperty<{ categories?: unknown[] } | undefined>(
  SCHEDULE_TREL_VO_CATEGORIES,
  { removeEmpty: true },
);

/** A bookable calendar of an organisation at one location. */
export class Schedule extends withProperties(
  DomainResource<RawSchedule>,
  ['active', 'serviceType'],
  {
    name: extensionProperty(SCHEDULE_NAME_EXT_URL, 'valueString'),
    organizationReference: actorProperty('Organization'),
    locationReference: actorProperty('Location'),
  },
) {
  static readonly resourceType = 'Schedule';

  get trelVoCategories(): unknown[] | undefined {
    return storedCategories.read(this.resource)?.categories;
  }

  /**
   * An empty list is treated like null or undefined: no wrapper object is written, so reading
   * gives undefined and not an empty array.
   */
  set trelVoCategories(categories: unknown[] | null | undefined) {
    storedCategories.write(this.resource, categories?.length ? { categories } : undefined);
  }
}
