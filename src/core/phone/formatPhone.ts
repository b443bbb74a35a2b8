import { parsePhone } from './parsePhone';

/** For people to read. A number without its country code stays as it is. */
export function formatPhone(text: string): string {
  return parsePhone(text)?.international ?? text;
}

/** For storing and dialling. What is no valid number stays as it is. */
export function normalizePhone(text: string): string {
  const phone = parsePhone(text, 'VM');
  // The stored form has no room for an extension.
  return phone?.isValid && !phone.extension ? phone.e164 : text;
}
