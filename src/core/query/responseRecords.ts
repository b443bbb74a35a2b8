import type { FieldFunctionOptions, Reference, StoreObject } from '@apollo/client';
import { isReference } from '@apollo/client/utilities';
import type { CachedResource } from './cachedResource';
import type { ResourceSearch } from './normalizeResourceResponse';
import { parseQuery } from './queryString';

// Queries have no selection set. Instead, `storeResources` writes each resource of a response to a
// cache record of its own, and `readResources` reads the records. With a selection set, caching a
// feed of 1,000 items took a quarter of the app's start-up time.

type Item = CachedResource | Reference;

const recordPrefix = 'CachedResource:';

/** Converts each resource of a response, and omits those for which `convert` returns undefined. */
function mapResources(response: unknown, convert: (item: Item) => Item | undefined): unknown {
  const convertAll = (items: Item[]) => items.map(convert).filter(Boolean);
  if (Array.isArray(response)) return convertAll(response);

  const { __typename } = (response ?? {}) as { __typename?: string };
  if (isReference(response) || __typename === 'CachedResource') return convert(response as Item);
  if (__typename !== 'ResourceSearch') return response;
  const search = response as ResourceSearch;
  return { ...search, results: convertAll(search.results), related: convertAll(search.related) };
}

const languageMark = '?locale=';

/**
 * Returns what the record ids of a response end with. The two languages of a library page may have
 * the same id, so each gets a record of its own. Other resources are also read by their reference
 * alone, and keep one record.
 */
function recordSuffix(args: FieldFunctionOptions['args']): string {
  if (args?.type !== 'Composition') return '';
  const { locale } = parseQuery(args.qs ?? '');
  return locale ? languageMark + locale : '';
}

/** Writes each resource to a cache record, and returns the response with references to these. */
export function storeResources(
  response: unknown,
  { args, toReference }: FieldFunctionOptions,
): unknown {
  const suffix = recordSuffix(args);
  return mapResources(response, (item) => {
    const record = isReference(item) ? item : { ...item, id: item.id + suffix };
    // A resource without an id gets no reference: it is stored inside its response.
    return toReference(record as StoreObject, true) ?? item;
  });
}

/**
 * Returns the cached response with its references resolved. Returns undefined for a single resource
 * that is no longer cached.
 */
export function readResources(response: unknown, { readField }: FieldFunctionOptions): unknown {
  return mapResources(response, (item) => {
    if (!isReference(item)) return item;
    const resource = readField('resource', item);
    if (resource === undefined) return undefined;
    const [id = ''] = item.__ref.slice(recordPrefix.length).split(languageMark);
    const resourceType = id.slice(0, id.indexOf('/'));
    return { __typename: 'CachedResource', id, resourceType, resource };
  });
}
