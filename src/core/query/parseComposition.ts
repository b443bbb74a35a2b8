import { withoutNulls } from '@/fhir';
import { isJsonObject, type JsonObject } from '@/vocabulary';

const stringOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);
const objectsOf = (value: unknown) => (Array.isArray(value) ? value.filter(isJsonObject) : []);

const isReadableChild = ({ targetReference: target }: JsonObject) =>
  isJsonObject(target) && typeof target.reference === 'string';

/** Repairs a library page, so that one faulty page cannot break its whole library. */
export function parseComposition(raw: JsonObject): JsonObject | undefined {
  if (typeof raw.id !== 'string') return undefined;
  const page = withoutNulls(raw);
  return {
    ...page,
    title: stringOrNothing(page.title),
    description: stringOrNothing(page.description),
    section: objectsOf(page.section),
    extension: objectsOf(page.extension),
    relatesTo: objectsOf(page.relatesTo).filter(isReadableChild),
  };
}
