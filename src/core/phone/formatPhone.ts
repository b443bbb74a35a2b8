import { parsePhone } from './parsePhone';

/** Formats a number for display. Without a country code it is returned unchanged. */
export function formatPhone(text: string): string {
  return parsePhone(text)?.international ?? text;
}

/** Converts a number to E.164 for storing and dialling. An invalid one is returned unchanged. */
export function normalizePhone(text: string): string {
  const phone = parsePhone(text, 'VM');
  // E.164 cannot hold an extension.
  return phone?.isValid && !phone.extension ? phone.e164 : text;
}
