import { Extension } from '../base/extension';
import type { Extensible, RawContactPoint } from '../base/raw';
import {
  CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL,
  contactSystems,
  contactUses,
  PREFERRED_CONTACT_WINDOW_EXT_URL,
} from './contactCodes';

export class ContactPoint {
  system?: string;
  value?: string;
  use?: string;
  rank?: number;

  static readonly system = contactSystems;
  static readonly use = contactUses;
  static readonly PREFERRED_CONTACT_WINDOW_EXT_URL = PREFERRED_CONTACT_WINDOW_EXT_URL;
  static readonly CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL = CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL;

  constructor(system?: string, value?: string, use?: string, rank?: number) {
    this.system = system;
    this.value = value;
    this.use = use;
    this.rank = rank;
  }

  toObject(): RawContactPoint {
    return this;
  }

  toString(): string {
    return JSON.stringify(this);
  }

  static getPreferredContactWindow(person: Extensible): string | undefined {
    return Extension.getExtensionValue(person, PREFERRED_CONTACT_WINDOW_EXT_URL);
  }

  /** Marks the address that a person signed up with. `Telecom` never overwrites it. */
  static markAsOriginalEmailAddress<C extends RawContactPoint>(contact: C): C {
    const url = CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL;
    return Extension.setExtension(contact, { url, valueBoolean: true });
  }

  static isOriginalEmailAddress(contact: RawContactPoint): boolean {
    return Extension.getExtension(contact, CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL) !== null;
  }
}
