import { replaceEntry } from '@/fhir';
import { logger } from '@/vocabulary';
import { isEmptyAnswer } from '../model';
import type { FieldTransform } from './fieldTransforms';

/** Some properties of a Patient or a RelatedPerson. */
export type Properties = Record<string, unknown>;

const array = { type: 'array' };

/** The array properties of Patient in FHIR STU3. Every other property holds one value. */
export const PATIENT_PROPERTY_SCHEMA: Partial<Record<string, { type: string }>> = {
  identifier: array,
  name: array,
  telecom: array,
  address: array,
  photo: array,
  contact: array,
  communication: array,
  generalPractitioner: array,
  link: array,
};

/**
 * Appends the values to an array, even for a property that holds a single value.
 * `consolidatePatient` takes such a value out of the array again.
 */
export function combineQuestionnairePatientProperties(
  partial: Properties,
  { path, formatValue }: FieldTransform,
  values: readonly unknown[] | null | undefined,
): Properties {
  const entries = values?.filter((value) => !isEmptyAnswer(value)).map(formatValue) ?? [];
  if (entries.length === 0) return partial;
  const existing = partial[path] ?? [];
  if (Array.isArray(existing)) return { ...partial, [path]: [...existing, ...entries] };
  // The values are personal, so only the path is logged.
  logger.warn({ path }, 'unexpected update');
  return partial;
}

export function consolidatePatientCardinality(property: string, values: unknown): unknown {
  const isArray = property === 'extension' || PATIENT_PROPERTY_SCHEMA[property]?.type === 'array';
  return isArray || !Array.isArray(values) ? values : values[0];
}

export function consolidatePatient(partial: Properties): Properties {
  return Object.fromEntries(
    Object.entries(partial).map(([property, values]) => [
      property,
      consolidatePatientCardinality(property, values),
    ]),
  );
}

/** Each update replaces the existing entry with the same key, or else is appended. */
export function updateArrayPropById<Entry extends object>(
  existing: readonly Entry[] | undefined,
  updates: readonly Entry[],
  key: keyof Entry,
): Entry[] {
  let merged = [...(existing ?? [])];
  for (const update of updates) {
    const isExisting = existing?.some((entry) => entry[key] === update[key]) ?? false;
    merged = replaceEntry(
      merged,
      (entry) => isExisting && entry[key] === update[key],
      () => update,
    );
  }
  return merged;
}

/** The properties whose entries are merged by a key. */
export const mergeKeys = new Map([
  ['identifier', 'system'],
  ['extension', 'url'],
]);

/** Returns an updated copy: identifiers and extensions are merged, other properties replaced. */
export function updatePatient<Person extends Properties>(
  resource: Person,
  updates: Properties,
): Person {
  const merged = Object.entries(updates).map(([property, update]) => {
    const key = mergeKeys.get(property);
    const existing = resource[property] as Properties[] | undefined;
    return [
      property,
      key && Array.isArray(update) ? updateArrayPropById(existing, update, key) : update,
    ];
  });
  return { ...resource, ...Object.fromEntries(merged) };
}
