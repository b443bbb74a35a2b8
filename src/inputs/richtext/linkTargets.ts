/*
 * Classifies and checks link targets, and converts them between the stored form and the fields of
 * the dialogs. `readPhoneTarget` and `writePhoneTarget` are counterparts and must agree on the
 * format.
 */
import { safeHref } from '@/core/safety';

export const LinkType = { email: 'email', phone: 'phone', link: 'link' } as const;
export type LinkType = keyof typeof LinkType;

export type LinkDraft = { linkText: string; linkTarget: string };

export const resourcePrefix = 'Composition/';

export function linkTypeOf(href: string): LinkType {
  if (/^(?:tel|sms):/.test(href)) return LinkType.phone;
  return href.startsWith('mailto:') ? LinkType.email : LinkType.link;
}

const webAddress = /^(?:[a-z]+:\/\/)?\/?[a-z\d]+(?:[-.][a-z\d]+)*(?::\d{1,5})?(?:[/?#]\S*)?$/;

export function isWebAddress(target: string): boolean {
  return webAddress.test(target) && safeHref(target) !== undefined;
}

function tryDecode(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/**
 * Percent-encodes a link target. Valid escapes are kept, because a decoded "%26" would end the
 * message of an SMS link.
 */
export function encodeLinkTarget(target: string): string {
  // `encodeURI` leaves parentheses alone, but in markdown they delimit the target.
  const encoded = encodeURI(target).replaceAll('(', '%28').replaceAll(')', '%29');
  // 'a%26b' is first encoded to 'a%2526b' and then restored. '100%' cannot be decoded, so its sign
  // counts as plain text and stays '%25'.
  return tryDecode(target) === undefined ? encoded : encoded.replaceAll(/%25(?=[\da-f]{2})/gi, '%');
}

type PhoneTarget = { mode: string; phoneNumber: string; smsMessage: string };

export function readPhoneTarget(target: string): PhoneTarget {
  // 'sms:123?body=Hi%21' gives 'sms', '123' and the message 'Hi!'. A target that does not match
  // gets the defaults.
  const [, mode = 'tel', phoneNumber = '', body = ''] =
    /^(tel|sms):(.*?)(?:\?body=(.*))?$/.exec(target) ?? [];
  return { mode, phoneNumber, smsMessage: tryDecode(body) ?? body };
}

export function writePhoneTarget({ mode, phoneNumber, smsMessage }: PhoneTarget): string {
  // A plus counts only before the first digit: '(+47) 12' becomes '+4712'.
  const plus = /^[\s(]*\+/.test(phoneNumber) ? '+' : '';
  const body = mode === 'sms' && smsMessage ? `?body=${encodeURIComponent(smsMessage)}` : '';
  return `${mode}:${plus}${phoneNumber.replaceAll(/\D/g, '')}${body}`;
}
