/*
 * Wraps a raw resource in the class that matches its `resourceType`, and reads or writes the
 * verified flag of an email address, which is kept in an extension on the resource.
 */
import { extensionProperty } from '../base/properties';
import type { RawResource } from '../base/raw';
import { MODEL_URL_BASE } from '../base/urls';
import { Patient } from './patient';
import { PractitionerRole } from './practitionerRole';
import { RelatedPerson } from './relatedPerson';

export const EMAIL_VERIFIED_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/EmailVerified`;

const humanClasses = [Patient, RelatedPerson, PractitionerRole];
/**
 * With `removeEmpty`, writing false removes the extension instead of storing false, as it does for
 * `verified` on a patient.
 */
const emailVerified = extensionProperty(EMAIL_VERIFIED_EXT_URL, 'valueBoolean', {
  removeEmpty: true,
});

function createHuman(
  raw?: RawResource | null,
): Patient | RelatedPerson | PractitionerRole | undefined {
  // A missing resource gives undefined, whereas a resource of an unlisted type throws.
  if (!raw) return undefined;
  const Wrapper = humanClasses.find(({ resourceType }) => resourceType === raw.resourceType);
  if (Wrapper) return new Wrapper(raw);
  const allowed = humanClasses.map(({ resourceType }) => resourceType).join(', ');
  throw new Error(`Invalid human resource: ${raw.resourceType}. Allowed types are [${allowed}].`);
}

/** Functions for all resource types that can represent a user. */
export const Human = {
  createHuman,
  setEmailVerified: emailVerified.write,
  isEmailVerified: emailVerified.read,
};
