import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/min';

type Phone = {
  country: string | undefined;
  /** Digits without the country code. */
  nationalNumber: string;
  e164: string;
  international: string;
  national: string;
  extension: string | undefined;
  /** Of a length that its country has. */
  isPossible: boolean;
  isValid: boolean;
};

/** No library knows the country or which numbers of the shared code +1 are its own. */
export const homeCountry = 'VM';
export const homeCode = '1';
const regionOfHomeCode = 'US';

/** Reads a text that is a phone number. Without a country it must carry its country code. */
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
