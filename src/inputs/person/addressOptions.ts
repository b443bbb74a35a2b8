import type { IntlShape } from 'react-intl';
import type { AddressAnswer } from '@/questionnaire/answers';
import type { CodeOption } from '@/questionnaire/model';
import { provinceOptions, usStateOptions } from '@/ui';
import { addressMessages } from './addressMessages';
import { countryList } from './countryList';
import { localCountryName } from './localCountryName';

const statesByCountry = new Map([
  ['VM', Object.values(provinceOptions)],
  ['US', Object.values(usStateOptions)],
]);

/**
 * Returns the allowed countries, or all if none are configured. The country of the address is
 * always included.
 */
export function countryOptions(
  { formatMessage, locale }: IntlShape,
  { country }: AddressAnswer,
  allowedCountries: readonly string[],
): CodeOption[] {
  const isOffered = (code: string) =>
    allowedCountries.length === 0 || allowedCountries.includes(code) || code === country;
  return countryList
    .filter(({ code }) => isOffered(code))
    .map(({ code, display }) => ({
      code,
      display:
        code === 'VM' || code === 'US'
          ? formatMessage(addressMessages[code])
          : (localCountryName(code, locale) ?? display),
    }));
}

/**
 * Returns the states of the address's country. If there is no list of states for that country,
 * returns the states of all allowed countries, which may be none.
 */
export function stateOptions(
  { formatMessage }: IntlShape,
  { country, state }: AddressAnswer,
  allowedCountries: readonly string[],
): CodeOption[] {
  const countries = country && statesByCountry.has(country) ? [country] : allowedCountries;
  const options = countries
    .flatMap((code) => statesByCountry.get(code) ?? [])
    .map(({ code, message }) => ({ code, display: formatMessage(message) }))
    .sort((one, other) => (one.display < other.display ? -1 : 1));
  // A state that is not among the options is still sent, so it must be visible.
  const isUnlisted = state && options.length > 0 && !options.some(({ code }) => code === state);
  return isUnlisted ? [...options, { code: state, display: state }] : options;
}
