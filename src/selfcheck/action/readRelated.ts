import { keyByReference } from '@/core/query';
import type { RawResource } from '@/fhir';

/** Finds one of the resources that came with a plan. The query cache may have a newer version. */
export function readRelated<Found = RawResource>(
  related: readonly RawResource[],
  reference: string,
): Found | undefined {
  return keyByReference(related)[reference] as Found | undefined;
}
