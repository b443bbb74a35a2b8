/*
 * Gives a patient resource a convenient interface on top of the plain accessors inherited from
 * `PatientProperties`. The getters compute their result from `this.resource` at each call and the
 * setters write back to it, so the raw resource is the single state and nothing is cached here.
 * Contacts, identifiers, extensions and names are handled by their own helper classes, and this
 * class decides which entry counts. Lists are mostly replaced by new arrays, while single entries
 * such as the first name are changed in place.
 */
import { SelfCollectionType } from '@/vocabulary';
import { getCFC } from '../base/codeableConcept';
import { Extension } from '../base/extension';
import { buildPhnWithProvince } from '../base/healthCard';
import { Identifier } from '../base/identifier';
import type {
  RawAddress,
  RawAttachment,
  RawCodeableConcept,
  RawHumanName,
  RawReference,
} from '../base/raw';
import { isEqualReference, type Referable } from '../base/reference';
import { Address } from './address';
import { isValidVelmoraProvince } from './addressValidators';
import { CONTACT_RANK, ContactPointSystem } from './contactCodes';
import { getContactDescription } from './contactDescription';
import { ContactPoint } from './contactPoint';
import { deriveDisplayNames } from './deriveDisplayNames';
import { findFirstLink } from './findFirstLink';
import { HumanName } from './humanName';
import { preferredContact, roleType } from './patientCodes';
import * as urls from './patientExtensionUrls';
import { PatientProperties } from './patientProperties';
import type { RawPatientContact, RawPatientLink } from './rawPatient';
import { syncToPatient } from './syncToPatient';
import { Telecom } from './telecom';

export class Patient extends PatientProperties {
  static readonly resourceType = 'Patient';
  static readonly userIdIdentifier = Identifier.userIdIdentifier;
  static readonly phnIdentifier = Identifier.phnIdentifier;
  static readonly hospitalPatientIdentifier = Identifier.hospitalPatientIdentifier;
  static readonly deviceIdentifier = Identifier.deviceIdentifier;
  static readonly preferredContact = preferredContact;
  static readonly roleType = roleType;

  /**
   * These are references to functions, read while the class is being defined, so `Telecom` must be
   * loaded by then. When called as `Patient.getPhone`, `this` is `Patient` and not `Telecom`.
   */
  static readonly getPhone = Telecom.getPhone;
  static readonly getPhoneContacts = Telecom.getDefaultPhoneContacts;
  static readonly getContactDescription = getContactDescription;
  static readonly buildPhnWithProvince = buildPhnWithProvince;
  static readonly deriveDisplayNames = deriveDisplayNames;
  static readonly syncToPatient = syncToPatient;

  /**
   * Other fields, such as the display text, are ignored. Two links that both lack a reference are
   * the same if their types match.
   */
  static isSameLink(a: RawPatientLink, b: RawPatientLink): boolean {
    return a.other?.reference === b.other?.reference && a.type === b.type;
  }

  get isActive(): boolean {
    // A missing flag counts as active; an explicit false is needed to make a patient inactive.
    return this.resource.active !== false;
  }

  isOmv(): boolean | undefined {
    return Extension.getExtensionValue(this.resource, urls.PATIENT_IS_OMV_EXT_URL);
  }

  isTrelvo(): boolean | undefined {
    return this.trelVo;
  }

  isBdVerified(): boolean | undefined {
    return this.verified;
  }

  get isObserved(): boolean {
    return this.selfCollectionType === SelfCollectionType.OBSERVED;
  }

  get isUnobserved(): boolean {
    return this.selfCollectionType === SelfCollectionType.UNOBSERVED;
  }

  /**
   * Each call builds new objects, so changing them does not alter the resource. Prefix and stored
   * text are not carried over.
   */
  get name(): HumanName[] | undefined {
    return this.resource.name?.map(({ given, family, use }) => new HumanName(given, family, use));
  }

  get display(): string | null | undefined {
    // `||` also moves on to the email when the name gives an empty string.
    return HumanName.getDisplay(this.resource.name) || this.email;
  }

  get givenName(): string | undefined {
    return this.resource.name?.[0]?.given?.[0];
  }

  set givenName(given: string) {
    const name = this.firstName();
    // Replaces the first given name and keeps the rest: ['A', 'Maria'] set to 'Anna' becomes
    // ['Anna', 'Maria'].
    name.given = [given, ...(name.given ?? []).slice(1)];
  }

  get familyName(): string | undefined {
    return this.resource.name?.[0]?.family;
  }

  set familyName(family: string) {
    this.firstName().family = family;
  }

  /**
   * Returns the stored first name itself, so that the setters can change it in place. If there is
   * none, a new object is put into the resource first; otherwise the change would be lost.
   */
  private firstName(): RawHumanName {
    const [first = {}, ...others] = this.resource.name ?? [];
    this.resource.name = [first, ...others];
    return first;
  }

  get email(): string | null | undefined {
    return Telecom.getDefaultEmail(this.resource);
  }

  set email(email: string | undefined) {
    Telecom.setDefaultEmail(this.resource, email);
  }

  /** Makes `email` the preferred address, and keeps the one that the person signed up with. */
  setPreferredEmail(email: string): void {
    const contacts = this.telecom?.filter(({ system }) => system === ContactPointSystem.email);
    const current = Telecom.getValue(contacts, ContactPointSystem.email);
    // The current address is marked before the new one is written, and just when no email entry
    // carries the mark yet, so later changes do not move it.
    if (current && !contacts?.some(ContactPoint.isOriginalEmailAddress)) {
      ContactPoint.markAsOriginalEmailAddress(current);
    }
    // If the address is already the current one, its own entry is raised to the preferred rank
    // first.
    if (current?.value === email) current.rank = CONTACT_RANK.preferred;
    Telecom.setValue(this.resource, ContactPointSystem.email, CONTACT_RANK.preferred, email);
  }

  get phone(): string | undefined {
    return Telecom.getPhone(this.telecom)?.value;
  }

  set phone(phone: string | undefined) {
    Telecom.setDefaultPhone(this.resource, phone);
  }

  get phoneType(): string | undefined {
    return this.telecom?.find(({ system }) => system === ContactPointSystem.phone)?.use;
  }

  get contactInformation() {
    return { phone: this.phone, email: this.email, display: this.display };
  }

  getContactByRelationship(code: string): RawPatientContact | undefined {
    const hasCode = (concept: RawCodeableConcept) => getCFC(concept) === code;
    // A contact can have several relationships, and one match is enough. The first matching
    // contact is returned.
    return this.resource.contact?.find(({ relationship }) => relationship?.some(hasCode));
  }

  get permanentAddress(): RawAddress | undefined {
    return this.resource.address?.find(
      ({ type, use }) => (!type || type === 'physical') && use !== 'old',
    );
  }

  get currentAddress(): RawAddress | undefined {
    // Unlike the permanent address, this accepts type 'both'. The first match in stored order
    // wins.
    return this.resource.address?.find(({ type, use }) => use !== 'old' && type !== 'postal');
  }

  get currentAddressText(): string {
    return Address.buildAddressTextFromFhir(this.currentAddress);
  }

  get previousAddress(): RawAddress | undefined {
    return this.resource.address?.find(({ use }) => use === 'old');
  }

  get postalAddress(): RawAddress | undefined {
    return this.resource.address?.find(({ type }) => type === 'postal');
  }

  get postalAddressText(): string {
    return Address.buildAddressTextFromFhir(this.postalAddress);
  }

  get residency(): string | undefined {
    // The citizenship extension has no direct value; the country is in an extension nested inside
    // it under 'code'.
    const citizenship = Extension.getExtension(this.resource, urls.PATIENT_CITIZENSHIP_EXT_URL);
    return displayOf(Extension.getExtensionValue(citizenship, 'code'));
  }

  get religion(): string | undefined {
    return displayOf(Extension.getExtensionValue(this.resource, urls.PATIENT_RELIGION_EXT_URL));
  }

  get preferredCommunicationDisplay(): string | undefined {
    const languages = this.resource.communication;
    // Falls back to the first language when none is marked as preferred.
    const chosen = languages?.find(({ preferred }) => preferred) ?? languages?.[0];
    return displayOf(chosen?.language);
  }

  get profilePhoto(): RawAttachment | undefined {
    return this.resource.photo?.[0];
  }

  get healthCardProvince(): string | null {
    // For 'ev|9a' segment 0 is 'ev'. An unknown region, as in 'zz|1', gives null although the
    // number can still be read.
    const region = Identifier.getPhnSegment(this.PHN, 0);
    return isValidVelmoraProvince(region) ? region : null;
  }

  get healthCardNumber(): string | null {
    return Identifier.getPhnSegment(this.PHN, 1);
  }

  get isHealthCardNone(): boolean {
    return this.PHN?.toLowerCase() === Identifier.otherPhnOptions.none.code;
  }

  get patientHealthNumberDisplay(): string | null | undefined {
    return Identifier.formatPhnDisplay(this.PHN);
  }

  get universityOfQuellwoodIdentifier(): string | undefined {
    const { system } = Identifier.universityOfQuellwoodIdentifier;
    // Both getter and setter use lower case, so values stored in another case read the same.
    return Identifier.getIdentifierValue(this.resource, system)?.toLowerCase();
  }

  set universityOfQuellwoodIdentifier(value: string | undefined) {
    const { system } = Identifier.universityOfQuellwoodIdentifier;
    Identifier.setIdentifier(this.resource, value?.toLowerCase(), system);
  }

  addLink(link: RawPatientLink): void {
    // An entry stays if it is the first of its kind, so an existing link wins over the new one.
    // Duplicates that were already stored are removed too.
    this.link = [...(this.link ?? []), link].filter(
      (one, index, all) => all.findIndex((other) => Patient.isSameLink(one, other)) === index,
    );
  }

  findFirstLink(reference: Referable, type?: string): RawPatientLink | undefined {
    return findFirstLink(this.link, reference, type);
  }

  /**
   * Does not check for duplicates, unlike `addLink` and `addSchedule`.
   */
  addGeneralPractitioner(reference: RawReference): this {
    this.generalPractitioner = [...(this.generalPractitioner ?? []), reference];
    return this;
  }

  removeGeneralPractitioner(reference: RawReference): this | null {
    const held = this.generalPractitioner?.find((one) => isEqualReference(one, reference));
    if (!held) return null;
    // Filtering by identity removes the entry that was found, so a separate but equal reference
    // stays in the list.
    this.generalPractitioner = this.generalPractitioner?.filter((one) => one !== held);
    return this;
  }

  get assignedSchedules(): RawReference[] {
    // An extension without a reference adds nothing, because `flatMap` flattens the empty array.
    return this.scheduleExtensions().flatMap(({ valueReference }) => valueReference ?? []);
  }

  addSchedule(reference: RawReference): void {
    if (this.assignedSchedules.some((schedule) => isEqualReference(schedule, reference))) return;
    const url = urls.PATIENT_ASSIGNED_SCHEDULE_EXT_URL;
    this.resource.extension = [
      ...(this.resource.extension ?? []),
      { url, valueReference: reference },
    ];
  }

  removeSchedule(reference: RawReference): void {
    const held = this.scheduleExtensions().find(({ valueReference }) =>
      isEqualReference(valueReference, reference),
    );
    if (!held) throw new Error('Schedule to remove was not associated to the patient');
    // This compares by identity, so `scheduleExtensions` has to return the stored objects; with
    // copies nothing would be removed. Other extensions are kept.
    this.resource.extension = this.resource.extension?.filter((extension) => extension !== held);
  }

  private scheduleExtensions() {
    return Extension.getExtensions(this.resource, urls.PATIENT_ASSIGNED_SCHEDULE_EXT_URL);
  }
}

/**
 * Reads just the first coding, and gives undefined if any step on the way is missing.
 */
const displayOf = (concept: RawCodeableConcept | undefined) => concept?.coding?.[0]?.display;
