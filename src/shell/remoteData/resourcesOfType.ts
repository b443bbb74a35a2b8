import type { RawResource } from '@/fhir';

// In its own file, because importing `searchResults` loads all wrapper classes.
export function resourcesOfType<Found extends RawResource = RawResource>(
  resources: readonly unknown[] | undefined,
  type: string,
): Found[] {
  return (resources ?? []).filter(
    (resource): resource is Found => (resource as RawResource | null)?.resourceType === type,
  );
}
