import { type Referable, Reference } from '../base/reference';
import type { RawPatientLink } from './rawPatient';

export function findFirstLink(
  links: readonly RawPatientLink[] | undefined,
  reference: Referable,
  type?: string,
): RawPatientLink | undefined {
  const wanted = Reference.getReferenceUriString(reference);
  return links?.find(
    (link) =>
      Reference.getReferenceUriString(link.other) === wanted && (!type || link.type === type),
  );
}
