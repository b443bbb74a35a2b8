import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';

type Phone = {
  country: string | undefined;
  /** Digits without the country code. */
  nationalNumber: string;
  e164: string;
  international: string;
  national: string;
  extension: string | undefined;
  /** Whether the country has numbers of this length. */
  isPossible: boolean;
  isValid: boolean;
};

/**
 * The phone library does not know Velmora, which shares the calling code +1 with other countries.
 * So Velmora's numbers are parsed as US numbers, and every +1 number counts as Velmora's.
 */
export const homeCountry = 'VM';
export const homeCode = '1';
const regionOfHomeCode = 'US';

/** Parses a whole string as a phone number, with a country code unless `country` is given. */
export function parsePhone(text: string, country?: string): Phone | null {
  const phone = parsePhoneNumberFromString(text, {
    defaultCountry: (country === homeCountry ? regionOfHomeCode : country) as CountryCode,
    extract: false,
  });
  if (!phone) return null;
  return {
    country: phone.countryCallingCode === homeCode ? homeCountry : phone.country,
    nationalNumber: phone.nationalNumber,
    e164: phone.number,
    international: phone.formatInternational(),
    national: phone.formatNational(),
    extension: phone.ext,
    isPossible: phone.isPossible(),
    isValid: phone.isValid(),
  };
}
