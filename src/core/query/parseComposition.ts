import { withoutNulls } from '@/fhir';
import { isJsonObject, type JsonObject, stringOrUndefined } from '@/vocabulary';

const objectsOf = (value: unknown) => (Array.isArray(value) ? value.filter(isJsonObject) : []);

const isReadableChild = ({ targetReference: target }: JsonObject) =>
  isJsonObject(target) && typeof target.reference === 'string';

/** Repairs a library page, so that one faulty page cannot break its whole library. */
export function parseComposition(raw: JsonObject): JsonObject | undefined {
  if (typeof raw.id !== 'string') return undefined;
  const page = withoutNulls(raw);
  return {
    ...page,
    title: stringOrUndefined(page.title),
    description: stringOrUndefined(page.description),
    section: objectsOf(page.section),
    extension: objectsOf(page.extension),
    relatesTo: objectsOf(page.relatesTo).filter(isReadableChild),
  };
}
