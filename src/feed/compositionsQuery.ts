import { arrayOf, objectOf, parseComposition, resourceFactory, searchOf } from '@/core/query';
import type { RawComposition } from '@/fhir';
import { isJsonObject } from '@/vocabulary';

/** The pages below the root arrive as `reverseIncludes`, by resource type. */
const parseLibrary = objectOf((body) => {
  const included = body.reverseIncludes ?? {};
  if (!isJsonObject(included)) return undefined;
  const pages = arrayOf(parseComposition)(included.Composition ?? []);
  const reverseIncludes = { ...included, Composition: pages };
  return pages && searchOf(parseComposition)({ ...body, reverseIncludes });
});

/** A region's resource library: its root first, all that lies below it under `related`. */
export const compositionsQuery = resourceFactory.makeSearchQueryDocument<
  RawComposition,
  RawComposition
>({
  type: 'Composition',
  path: 'v1/composition',
  parseReply: parseLibrary,
});
