/*
 * Wraps a raw practitioner resource in a class that reads from and writes to that resource. The
 * accessors for identifiers, e-mail and managing user come from the property definitions passed to
 * withProperties, while names and contacts are worked out from the resource at each call, so a
 * change shows at once. Names go through HumanName for display, and contacts go through the shared
 * contact helpers.
 */
import { Identifier } from '../base/identifier';
import { extensionProperty, identifierProperty } from '../base/properties';
import type { RawContactPoint, RawHumanName, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_PAGE_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import { appendContactPoint, emailProperty, firstContactPoint } from './contactProperties';
import { deriveDisplayNames } from './deriveDisplayNames';
import { HumanName } from './humanName';

/**
 * PractitionerRole stores its managing user under this URL too, so a change affects both classes.
 */
export const MANAGING_USER_EXT_URL = `${MODEL_PAGE_URL_BASE}/fhir/managing-user.html`;

export type RawPractitioner = RawResource & {
  active?: boolean;
  name?: RawHumanName[];
  birthDate?: string;
  telecom?: RawContactPoint[];
};

/** A clinician or a member of staff. */
export class Practitioner extends withProperties(DomainResource<RawPractitioner>, ['active'], {
  collegeNumber: identifierProperty(Identifier.collegeNumberIdentifier),
  rhpNumber: identifierProperty(Identifier.rhpNumberIdentifier),
  email: emailProperty,
  managingUser: extensionProperty(MANAGING_USER_EXT_URL, 'valueString'),
}) {
  static readonly resourceType = 'Practitioner';
  static readonly collegeNumberIdentifier = Identifier.collegeNumberIdentifier;
  static readonly rhpNumberIdentifier = Identifier.rhpNumberIdentifier;
  static readonly deriveDisplayNames = deriveDisplayNames;

  static createPractitioner(
    given: string | readonly string[],
    family: string,
    id?: string,
    birthDate?: string,
    collegeNumber?: string,
    rhpNumber?: string,
    prefix?: string,
  ): Practitioner {
    // The spreads leave out `id` and `birthDate` if they are missing or empty, so the resource
    // gets no such key with an undefined value.
    const practitioner = new Practitioner({
      ...(id && { id }),
      name: [new HumanName(given, family, undefined, prefix)],
      ...(birthDate && { birthDate }),
      active: true,
    });
    // Identifiers are set through the accessors, which need an instance, so this comes after
    // construction. An empty number is skipped like a missing one.
    if (rhpNumber) practitioner.rhpNumber = rhpNumber;
    if (collegeNumber) practitioner.collegeNumber = collegeNumber;
    return practitioner;
  }

  static getDoctorName(
    names: readonly RawHumanName[] | undefined,
    abbreviate = false,
  ): string | undefined {
    return HumanName.getDisplay(names, { includePrefix: true, abbreviate });
  }

  get name(): HumanName[] {
    // Only the given and family names are passed on, so these objects lack the stored prefix and
    // use. Read `doctorName` if the prefix matters.
    return this.resource.name?.map(({ given, family }) => new HumanName(given, family)) ?? [];
  }

  get doctorName(): string | undefined {
    return Practitioner.getDoctorName(this.resource.name);
  }

  get display(): string | undefined {
    return this.doctorName;
  }

  get abbreviateDisplay(): string | undefined {
    // Unlike `doctorName`, this does not ask for the prefix.
    return HumanName.getDisplay(this.resource.name, { abbreviate: true });
  }

  get rawDisplay(): string | undefined {
    return HumanName.getDisplay(this.resource.name);
  }

  addPhoneNumber(number: string, use?: string): void {
    appendContactPoint(this.resource, 'phone', number, use);
  }

  addEmail(email: string): void {
    appendContactPoint(this.resource, 'email', email);
  }

  getFirstContactTelecom(system: string): string {
    // A missing contact and a contact without a value both give an empty string, so callers can't
    // tell them apart.
    return firstContactPoint(this.resource, system)?.value ?? '';
  }

  get phoneNumber(): string {
    return this.getFirstContactTelecom('phone');
  }

  get emailAddress(): string {
    return this.getFirstContactTelecom('email');
  }

  get contactInformation() {
    // Phone and e-mail fall back to an empty string, but `display` can be undefined.
    return { phone: this.phoneNumber, email: this.emailAddress, display: this.doctorName };
  }
}
