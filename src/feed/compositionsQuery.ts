import { arrayOf, objectOf, parseComposition, resourceFactory, searchOf } from '@/core/query';
import type { RawComposition } from '@/fhir';
import { isJsonObject } from '@/vocabulary';

/** Checks the reply, whose `reverseIncludes` hold the pages below the root by resource type. */
const parseLibrary = objectOf((body) => {
  const included = body.reverseIncludes ?? {};
  if (!isJsonObject(included)) return undefined;
  const pages = arrayOf(parseComposition)(included.Composition ?? []);
  const reverseIncludes = { ...included, Composition: pages };
  return pages && searchOf(parseComposition)({ ...body, reverseIncludes });
});

/**
 * Query for the resource library of a region. `results` begins with its root page, and `related`
 * holds all pages below the root.
 */
export const compositionsQuery = resourceFactory.makeSearchQueryDocument<
  RawComposition,
  RawComposition
>({
  type: 'Composition',
  path: 'v1/composition',
  parseReply: parseLibrary,
});
