import { MODEL_URL_BASE } from '../base/urls';

export const ContactPointSystem = {
  phone: 'phone',
  fax: 'fax',
  email: 'email',
  pager: 'pager',
  url: 'url',
  sms: 'sms',
  other: 'other',
} as const;
export type ContactPointSystem = keyof typeof ContactPointSystem;

export const CONTACT_RANK = { preferred: 1, alternate: 10 } as const;

export const PREFERRED_CONTACT_WINDOW_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/preferredContactWindow`;
export const CONTACT_POINT_ORIGINAL_EMAIL_EXT_URL = `${MODEL_URL_BASE}/fhir/StructureDefinition/originalEmailAddress`;

type Code = { code: string; display: string; definition: string };

// The definitions are those of the FHIR standard.
export const contactSystems: Record<ContactPointSystem, Code> = {
  phone: {
    code: 'phone',
    display: 'Phone',
    definition:
      'The value is a telephone number used for voice calls. Use of full international numbers starting with + is recommended to enable automatic dialing support but not required.',
  },
  fax: {
    code: 'fax',
    display: 'Fax',
    definition:
      'The value is a fax machine. Use of full international numbers starting with + is recommended to enable automatic dialing support but not required.',
  },
  email: { code: 'email', display: 'Email', definition: 'The value is an email address.' },
  pager: {
    code: 'pager',
    display: 'Pager',
    definition:
      'The value is a pager number. These may be local pager numbers that are only usable on a particular pager system.',
  },
  url: {
    code: 'url',
    display: 'URL',
    definition:
      'A contact that is not a phone, fax, pager or email address and is expressed as a URL. This is intended for various personal contacts including blogs, Skype, Twitter, Facebook, etc. Do not use for email addresses.',
  },
  sms: {
    code: 'sms',
    display: 'SMS',
    definition:
      'A contact that can be used for sending an sms message (e.g. mobile phones, some landlines).',
  },
  other: {
    code: 'other',
    display: 'Other',
    definition:
      'A contact that is not a phone, fax, page or email address and is not expressible as a URL. E.g. Internal mail address. This SHOULD NOT be used for contacts that are expressible as a URL (e.g. Skype, Twitter, Facebook, etc.) Extensions may be used to distinguish "other" contact types.',
  },
};

export const contactUses: Record<'home' | 'work' | 'temp' | 'old' | 'mobile', Code> = {
  home: {
    code: 'home',
    display: 'Home',
    definition:
      'A communication contact point at a home; attempted contacts for business purposes might intrude privacy and chances are one will contact family or other household members instead of the person one wishes to call. Typically used with urgent cases, or if no other contacts are available.',
  },
  work: {
    code: 'work',
    display: 'Work',
    definition:
      'An office contact point. First choice for business related contacts during business hours.',
  },
  temp: {
    code: 'temp',
    display: 'Temp',
    definition: 'A temporary contact point. The period can provide more detailed information.',
  },
  old: {
    code: 'old',
    display: 'Old',
    definition:
      'This contact point is no longer in use (or was never correct, but retained for records).',
  },
  mobile: {
    code: 'mobile',
    display: 'Mobile',
    definition:
      'A telecommunication device that moves and stays with its owner. May have characteristics of all other use codes, suitable for urgent matters, not the first choice for routine business.',
  },
};
