import { Identifier } from '../base/identifier';
import { checkResourceType } from '../base/resource';
import type { RawPatient } from './rawPatient';
import { Telecom } from './telecom';

type Maybe<T> = T | null | undefined;

/**
 * Copies the personal data of `source` to a copy of `target`. The target keeps its id, extensions,
 * links, identifiers and contacts, but gets the source's health card, e-mail address and phone.
 */
export function syncToPatient(source: Maybe<RawPatient>, target: Maybe<RawPatient>): RawPatient {
  if (source) checkResourceType(source, 'Patient');
  const {
    id,
    meta,
    extension,
    link,
    active,
    managingOrganization,
    identifier,
    telecom,
    ...person
  } = source ?? {};
  const patient: RawPatient = structuredClone({ ...target, ...person, resourceType: 'Patient' });

  const { system } = Identifier.phnIdentifier;
  const healthCard = source && Identifier.getIdentifierValue(source, system);
  if (healthCard) Identifier.setIdentifier(patient, healthCard.toLowerCase(), system);

  const email = source && Telecom.getDefaultEmail(source);
  if (email) Telecom.setDefaultEmail(patient, email);

  const phone = Telecom.getPhone(telecom)?.value;
  if (phone) Telecom.setDefaultPhone(patient, phone);
  return patient;
}
