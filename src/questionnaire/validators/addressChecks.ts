/*
 * Checks addresses as a whole, because whether a state or postal code is valid depends on the
 * country. A missing address or field passes these checks, so requiring one is a separate matter.
 * The partner checks are stricter than `checkPostalCode`: they reject countries they do not know
 * instead of letting them through.
 */
import {
  isValidPostalCode,
  isValidUsPostalCode,
  isValidUsProvince,
  isValidVelmoraAndUSProvince,
  isValidVelmoraPostalCode,
  isValidVelmoraProvince,
  USAZipCodeRegx,
} from '@/fhir';
import { isEmptyAnswer } from '../model';
import { isNotEmpty } from './text';

type Address = Partial<Record<string, string>> | null | undefined;

/**
 * The Velmora pattern ignores case and allows one space in the middle and any number at the end:
 * "a1b2c3" and "A1B 2C3 " match, "A1B-2C3" does not.
 */
export const postalCodeRegexMap = {
  VM: /^[a-z]\d[a-z] ?\d[a-z]\d *$/i,
  US: USAZipCodeRegx,
};

/** Ignores the `text` of an address, because it is composed of the other fields. */
export function isAddressGiven(address: Address): boolean {
  const { line1, city, state, postalCode, country } = address ?? {};
  return [line1, city, state, postalCode, country].some(isNotEmpty);
}

/** Ignores `type` and `use`, which have default values. */
export function isAddressEmpty(address: unknown): boolean {
  const { type, use, ...typed } = (address ?? {}) as NonNullable<Address>;
  return isEmptyAnswer(typed);
}

export function checkPostalCode(address: Address): boolean {
  const { postalCode, country } = address ?? {};
  // Codes of other countries have no pattern here, so { country: 'FR', postalCode: '75001' }
  // passes.
  if (!postalCode || (country !== 'VM' && country !== 'US')) return true;
  return postalCodeRegexMap[country].test(postalCode);
}

/** The laboratory partner accepts only addresses in Velmora and the United States. */
export function checkPartnerCountry(country: string | null | undefined): boolean {
  return !country || ['vm', 'us'].includes(country.toLowerCase());
}

export function checkPartnerState(address: Address): boolean {
  const { state, country } = address ?? {};
  if (!state) return true;
  // Without a country, the state may belong to either one.
  if (!country) return isValidVelmoraAndUSProvince(state);
  if (country.toLowerCase() === 'vm') return isValidVelmoraProvince(state);
  return country.toLowerCase() === 'us' && isValidUsProvince(state);
}

/**
 * With a code given, a country outside the two fails: { country: 'FR', postalCode: '75001' }
 * passes `checkPostalCode` but not this check.
 */
export function checkPartnerPostalCode(address: Address): boolean {
  const { postalCode, country } = address ?? {};
  if (!postalCode) return true;
  if (!country) return isValidPostalCode(postalCode);
  if (country === 'VM') return isValidVelmoraPostalCode(postalCode);
  return country === 'US' && isValidUsPostalCode(postalCode);
}
