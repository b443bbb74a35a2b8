import type { RawResource } from '@/fhir';

// Apart from the readers of search results, which load every wrapper class.
export function resourcesOfType<Found extends RawResource = RawResource>(
  resources: readonly unknown[] | undefined,
  type: string,
): Found[] {
  return (resources ?? []).filter(
    (resource): resource is Found => (resource as RawResource | null)?.resourceType === type,
  );
}
