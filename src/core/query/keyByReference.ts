import { type Referable, Reference } from '@/fhir';

/** Resources by their reference: resource type, "/" and id. */
export function keyByReference<Found extends Referable>(
  resources: readonly Found[],
): Record<string, Found> {
  return Object.fromEntries(
    resources.map((resource) => [Reference.getReferenceUriString(resource), resource]),
  );
}
