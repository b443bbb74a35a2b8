import { Industries, type Industry } from '@/vocabulary';
import { getCFC } from '../base/codeableConcept';
import { extensionProperty, objectProperty } from '../base/properties';
import type {
  RawAddress,
  RawCodeableConcept,
  RawCoding,
  RawContactPoint,
  RawReference,
  RawResource,
} from '../base/raw';
import { Reference } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { Address } from '../people/address';
import { appendContactPoint, firstContactPoint } from '../people/contactProperties';
import * as codes from './organizationCodes';
import {
  type AddressParts,
  OrganizationContact,
  type RawOrganizationContact,
} from './organizationContact';

export type RawOrganization = RawResource & {
  active?: boolean;
  name?: string;
  text?: { status?: string; div?: string };
  type?: RawCodeableConcept[];
  contact?: RawOrganizationContact[];
  telecom?: RawContactPoint[];
  address?: RawAddress[];
  endpoint?: RawReference[];
};

const storedIndustries = objectProperty<{ codes?: RawCoding[] } | undefined>(
  codes.ORGANIZATION_INDUSTRIES_EXT_URL,
);

function narrative(text: string) {
  const escaped = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
  return { status: 'generated', div: `<div xmlns="http://www.w3.org/1999/xhtml">${escaped}</div>` };
}

export class Organization extends withProperties(
  DomainResource<RawOrganization>,
  ['active', 'name', 'contact', 'endpoint'],
  {
    tier: extensionProperty(codes.ORGANIZATION_TIER_EXT_URL, 'valueCoding', {
      absent: codes.Tier.Legacy,
    }),
    size: extensionProperty(codes.ORGANIZATION_SIZE_EXT_URL, 'valueCoding'),
    productType: extensionProperty(codes.ORGANIZATION_PRODUCT_TYPE_EXT_URL, 'valueCoding'),
    helpContent: extensionProperty(codes.ORGANIZATION_HELP_CONTENT_EXT_URL, 'valueString'),
    notes: extensionProperty(codes.ORGANIZATION_NOTES_EXT_URL, 'valueString'),
    interests: extensionProperty(codes.ORGANIZATION_INTERESTS_EXT_URL, 'valueCoding'),
    referral: extensionProperty(codes.ORGANIZATION_REFERRAL_EXT_URL, 'valueCoding'),
    shortName: extensionProperty(codes.ORGANIZATION_SHORT_NAME_URL, 'valueString'),
    kiVoSafetyPlan: extensionProperty(codes.ORGANIZATION_SAFETY_PLAN_EXT_URL, 'valueReference'),
    naicsCode: extensionProperty(codes.ORGANIZATION_NAICS_CODE_EXT_URL, 'valueString'),
  },
) {
  static readonly resourceType = 'Organization';
  static readonly Tier = codes.Tier;
  static readonly Size = codes.Size;
  static readonly ProductType = codes.ProductType;

  static create(
    name: string,
    id?: unknown,
    phone?: string,
    email?: string,
    ...address: AddressParts
  ): Organization {
    const organization = new Organization({
      ...(typeof id === 'string' && id && { id }),
      active: true,
      contact: [],
      telecom: [],
      address: [],
      text: narrative(name),
      name,
    });
    organization.tier = { ...codes.Tier.Legacy };
    if (phone || email || address.some(Boolean)) {
      // 'Administrative' is a display name, but existing organisations store it as the code of the
      // contact's purpose.
      organization.addContact('Administrative', undefined, undefined, phone, email, ...address);
    }
    return organization;
  }

  addContact(...parts: ConstructorParameters<typeof OrganizationContact>): void {
    this.contact = [...(this.contact ?? []), new OrganizationContact(...parts).toObject()];
  }

  addPhoneNumber(phone: string): void {
    appendContactPoint(this.resource, 'phone', phone);
  }

  addEmail(email: string): void {
    appendContactPoint(this.resource, 'email', email);
  }

  addAddress(...parts: AddressParts): void {
    this.resource.address = [...(this.resource.address ?? []), new Address(...parts)];
  }

  /** The first address of any contact; `addressText` and `postalCode` read the first contact only. */
  get contactAddress(): RawAddress | undefined {
    return this.contact?.find(({ address }) => address)?.address;
  }

  get addressText(): string {
    return Address.buildAddressTextFromFhir(this.contact?.[0]?.address);
  }

  get postalCode(): string {
    return this.contact?.[0]?.address?.postalCode || 'N/A';
  }

  getFirstContactTelecom(system: string): string {
    const contact = this.contact?.find(({ telecom }) => telecom);
    return firstContactPoint(contact, system)?.value ?? '';
  }

  get phoneNumber(): string {
    return this.getFirstContactTelecom('phone');
  }

  get emailAddress(): string {
    return this.getFirstContactTelecom('email');
  }

  get contactInformation() {
    return { display: this.name, email: this.emailAddress, phone: this.phoneNumber };
  }

  /** The preferences are a separate resource with the same id as the organisation. */
  get preference(): Reference {
    return new Reference(this.id, undefined, 'OrganizationPreference');
  }

  get organizationType(): string | undefined {
    return getCFC(this.resource.type?.[0]);
  }

  set organizationType(code: string) {
    this.resource.type = [
      { coding: [{ code, display: code, system: codes.ORGANIZATION_TYPE_SYSTEM_URL }] },
    ];
  }

  /** Contains undefined for each stored code that is unknown. */
  get industries(): (Industry | undefined)[] {
    const stored = storedIndustries.read(this.resource)?.codes ?? [];
    return stored.map(({ code }) => Industries.getByCode(code));
  }

  set industries(industries: readonly (Industry | undefined)[]) {
    const known = industries.filter((industry) => industry !== undefined);
    storedIndustries.write(this.resource, {
      codes: known.map(({ code, classTitle }) => ({ code, display: classTitle })),
    });
  }

  get isTrelvo(): boolean {
    return this.tier.code === codes.Tier.TrelvoWork.code;
  }

  get isUnverified(): boolean {
    return this.tier.code === codes.Tier.Unverified.code;
  }
}
