/*
 * Wraps the raw record of somebody related to a patient and reads names, contact details and the
 * relationship from it at each call. Links have no field in the raw type, so they live in the
 * extension list under one fixed URL: `addLink` writes them, `link` collects them and
 * `findFirstLink` searches that collection. Building from a patient gives a raw object, which the
 * caller completes before wrapping it.
 */
import { Extension } from '../base/extension';
import { Identifier } from '../base/identifier';
import { identifierProperty } from '../base/properties';
import type { RawCodeableConcept, RawCoding, RawReference, RawResource } from '../base/raw';
import type { Referable } from '../base/reference';
import { DomainResource } from '../base/resource';
import { withProperties } from '../base/withProperties';
import { ContactPoint } from './contactPoint';
import { emailProperty, firstContactPoint } from './contactProperties';
import { deriveDisplayNames } from './deriveDisplayNames';
import { findFirstLink } from './findFirstLink';
import { HumanName } from './humanName';
import type { RawPatient, RawPatientLink } from './rawPatient';
import { Telecom } from './telecom';

/**
 * `addLink` and `link` must agree on this URL. Changing it hides the links that are already
 * stored.
 */
export const RELATEDPERSON_LINK_EXT_URL = 'com.pellmar.extensions.relatedperson.link';

export type RawRelatedPerson = RawResource &
  Pick<RawPatient, 'name' | 'telecom' | 'gender' | 'birthDate' | 'address'> & {
    patient?: RawReference;
    relationship?: RawCodeableConcept;
  };

/** A caregiver, or somebody else who is related to a patient. */
export class RelatedPerson extends withProperties(DomainResource<RawRelatedPerson>, ['patient'], {
  userId: identifierProperty(Identifier.userIdIdentifier),
  email: emailProperty,
}) {
  static readonly resourceType = 'RelatedPerson';
  static readonly getPhoneContacts = Telecom.getDefaultPhoneContacts;
  static readonly deriveDisplayNames = deriveDisplayNames;

  /** The caller adds `patient` and `relationship`. */
  static buildFromPatient({ name, telecom, gender, address }: RawPatient): RawRelatedPerson {
    // The deep clone keeps the new record from sharing name, telecom or address objects with the
    // patient, so a later change to one does not show in the other. The patient's id and
    // identifiers are not taken over.
    return structuredClone({
      resourceType: RelatedPerson.resourceType,
      ...(name && { name }),
      ...(telecom && { telecom }),
      ...(gender && { gender }),
      ...(address && { address }),
    });
  }

  get relationship(): RawCoding | undefined {
    return this.resource.relationship?.coding?.[0];
  }

  get relationshipDisplay(): string | undefined {
    return this.relationship?.display;
  }

  get phone(): string | null | undefined {
    // Null means that there is no telecom list at all. Undefined means that the list has no phone,
    // or that the phone has no value.
    return this.resource.telecom ? firstContactPoint(this.resource, 'phone')?.value : null;
  }

  get phoneType(): string | null | undefined {
    return this.resource.telecom ? firstContactPoint(this.resource, 'phone')?.use : null;
  }

  get preferredContactWindow(): string | undefined {
    return ContactPoint.getPreferredContactWindow(this.resource);
  }

  get display(): string | undefined {
    return HumanName.getDisplay(this.resource.name);
  }

  get name(): HumanName[] {
    // The use of each name is kept here, but its prefix is not passed on.
    return (
      this.resource.name?.map(({ given, family, use }) => new HumanName(given, family, use)) ?? []
    );
  }

  get link(): RawPatientLink[] {
    const extensions = Extension.getExtensions(this.resource, RELATEDPERSON_LINK_EXT_URL);
    // Extensions with this URL but without a `valueObject` add nothing to the result.
    return extensions.flatMap(({ valueObject }) => valueObject ?? []);
  }

  addLink(link: RawPatientLink): void {
    // Builds a new array instead of pushing, so it works without an existing list and leaves an
    // array that is shared elsewhere unchanged. Adding the same link twice stores it twice.
    this.resource.extension = [
      ...(this.resource.extension ?? []),
      { url: RELATEDPERSON_LINK_EXT_URL, valueObject: link },
    ];
  }

  findFirstLink(reference: Referable, type?: string): RawPatientLink | undefined {
    return findFirstLink(this.link, reference, type);
  }
}
