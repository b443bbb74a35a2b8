import { resourceFactory } from '@/core/query';
import type { RawComposition } from '@/fhir';

/** A region's resource library: its root first, all that lies below it under `related`. */
export const compositionsQuery = resourceFactory.makeSearchQueryDocument<
  RawComposition,
  RawComposition
>({
  type: 'Composition',
  path: 'v1/composition',
});
