import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parseDigits,
} from 'libphonenumber-js/min';
import metadata from 'libphonenumber-js/min/metadata';
import { homeCode, homeCountry, parsePhone } from './parsePhone';

export const phoneCountries: readonly string[] = [homeCountry, ...getCountries()];

export function callingCodeOf(country: string): string {
  return country === homeCountry ? homeCode : getCountryCallingCode(country as CountryCode);
}

/**
 * Returns the country whose calling code a partly typed number begins with. Returns `current` if
 * there is no such country, or if `current` has the same calling code.
 */
export function countryOfNumber(text: string, current: string): string {
  const typed = new AsYouType();
  typed.input(text);
  const code = typed.getCallingCode();
  if (!code || code === callingCodeOf(current)) return current;
  if (code === homeCode) return homeCountry;
  return typed.getCountry() ?? metadata.country_calling_codes[code]?.[0] ?? current;
}

/**
 * Returns the digits of a partly typed number without its calling code, or all of them if it begins
 * with none.
 */
export function nationalDigits(text: string): string {
  const typed = new AsYouType();
  typed.input(text);
  return typed.getCallingCode() ? (typed.getNumber()?.nationalNumber ?? '') : parseDigits(text);
}

/** Returns the E.164 form of a number, even of an incomplete one, or undefined without digits. */
export function toInternational(text: string, country: string): string | undefined {
  const digits = parseDigits(text);
  if (!digits) return undefined;
  const code = text.startsWith('+') ? '' : callingCodeOf(country);
  return parsePhone(text, country)?.e164 ?? `+${code}${digits}`;
}
