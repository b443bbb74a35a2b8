import { CodeableConcept } from '../base/codeableConcept';
import type { RawAddress, RawCodeableConcept, RawContactPoint, RawHumanName } from '../base/raw';
import { Address } from '../people/address';
import { appendContactPoint } from '../people/contactProperties';
import { HumanName } from '../people/humanName';

export type RawOrganizationContact = {
  purpose?: RawCodeableConcept;
  name?: RawHumanName;
  telecom?: RawContactPoint[];
  address?: RawAddress;
};

export type AddressParts = ConstructorParameters<typeof Address>;

const purposes = [
  { code: 'BILL', display: 'Billing Contact' },
  { code: 'ADMIN', display: 'Administrative' },
  { code: 'HR', display: 'Human Resource' },
  { code: 'PAYOR', display: 'Payor' },
  { code: 'PATINF', display: 'Patient' },
  { code: 'PRESS', display: 'Press' },
] as const;

/** A contact person or department of an organisation. */
export class OrganizationContact {
  static readonly ORGANIZATION_CONTACT_PURPOSE_CODE_SYSTEM = purposes;

  purpose?: RawCodeableConcept;
  name?: RawHumanName;
  telecom: RawContactPoint[] = [];
  address?: RawAddress;

  constructor(
    purpose?: string,
    given?: string,
    family?: string,
    phone?: string,
    email?: string,
    ...address: AddressParts
  ) {
    if (purpose) this.purpose = new CodeableConcept(purpose, purposes);
    if (given && family) this.name = new HumanName(given, family);
    if (phone) appendContactPoint(this, 'phone', phone);
    if (email) appendContactPoint(this, 'email', email);
    if (address.some(Boolean)) this.address = new Address(...address);
  }

  toObject(): RawOrganizationContact {
    return { purpose: this.purpose, name: this.name, telecom: this.telecom, address: this.address };
  }

  toString(): string {
    return JSON.stringify(this);
  }
}
