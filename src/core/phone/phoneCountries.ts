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

/** The country that the start of a number names; `current` for a national number or its own code. */
export function countryOfNumber(text: string, current: string): string {
  const typed = new AsYouType();
  typed.input(text);
  const code = typed.getCallingCode();
  if (!code || code === callingCodeOf(current)) return current;
  if (code === homeCode) return homeCountry;
  return typed.getCountry() ?? metadata.country_calling_codes[code]?.[0] ?? current;
}

/** The E.164 form of a typed number, also of an incomplete one; undefined without digits. */
export function toInternational(text: string, country: string): string | undefined {
  const digits = parseDigits(text);
  if (!digits) return undefined;
  const code = text.startsWith('+') ? '' : callingCodeOf(country);
  return parsePhone(text, country)?.e164 ?? `+${code}${digits}`;
}
