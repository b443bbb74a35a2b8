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

/** The allowed countries, or all, and the address's own. */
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

/** The states of the address's country, else those of the allowed ones. Empty where none is known. */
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
  // A state given before the country is still sent, so it must stay visible.
  const isUnlisted = state && options.length > 0 && !options.some(({ code }) => code === state);
  return isUnlisted ? [...options, { code: state, display: state }] : options;
}
