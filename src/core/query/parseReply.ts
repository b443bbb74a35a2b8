import { appLogger, isJsonObject, type JsonObject } from '@/vocabulary';

/**
 * Checks a reply's JSON before it is cached. Returns the body to cache, repaired if need be, or
 * undefined for a wrong shape: the request then fails and the cache stays as it was.
 */
export type ParseReply = (body: unknown) => object | undefined;

/** Returns the item to cache, or undefined to leave it out. */
type ParseItem = (item: JsonObject) => object | undefined;

/** Creates a check for a reply that is one object. */
export function objectOf(parseItem: ParseItem = (item) => item): ParseReply {
  return (body) => (isJsonObject(body) ? parseItem(body) : undefined);
}

/** Creates a check for a reply that is an array. Faulty items are logged and left out. */
export function arrayOf(parseItem?: ParseItem) {
  return (body: unknown): object[] | undefined => {
    if (!Array.isArray(body)) return undefined;
    const items = body.flatMap((item) => objectOf(parseItem)(item) ?? []);
    if (items.length < body.length) {
      appLogger.warn(`Left out ${body.length - items.length} faulty item(s) of a reply`);
    }
    // If every item is faulty, the request must fail instead of returning an empty array.
    return items.length > 0 || body.length === 0 ? items : undefined;
  };
}

/** Creates a check for the reply of a search. Its `results` get the check of `arrayOf`. */
export function searchOf(parseItem?: ParseItem): ParseReply {
  return objectOf((body) => {
    const results = arrayOf(parseItem)(body.results);
    const { total, includes, reverseIncludes } = body;
    return (
      results && {
        results,
        total: total ?? results.length,
        includes: includes ?? {},
        reverseIncludes: reverseIncludes ?? {},
      }
    );
  });
}

/** The default `parseReply` of queries by id. */
export const oneResource = objectOf((item) =>
  'id' in item || 'resourceType' in item ? item : undefined,
);

/** The default `parseReply` of queries that return one resource or an array of them. */
export const objectOrArray: ParseReply = (body) => objectOf()(body) ?? arrayOf()(body);
