import type { IntlShape, MessageDescriptor } from 'react-intl';
import { countryList, localCountryName } from '@/inputs';
import { provinceOptions, type RegionOption, usStateOptions as usStates } from '@/ui';
import type { DependencyRule, FormOption } from '../formBuilder/formQuestion';
import { formMessages } from '../formMessages/formMessages';
import { readPath, withOptions } from './dependentOptions';

const inCatalogues = (message: MessageDescriptor) => (intl: IntlShape) =>
  intl.formatMessage(message);

/** The country's regions by their two letters. */
export const regionOptions: readonly FormOption[] = Object.values(provinceOptions)
  .map(({ code, message }) => ({
    value: code,
    label: formMessages[`vmProvince${code}`] ?? code,
    localLabel: inCatalogues(message),
  }))
  .sort((a, b) => (a.value < b.value ? -1 : 1));

/** Patients store a state with its country, such as "US-NY", and a region as two letters only. */
export const usStateOptions: readonly FormOption[] = Object.values(usStates).map(
  ({ code, message }: RegionOption) => ({
    value: `US-${code}`,
    label: formMessages[`usState${code}`] ?? code,
    localLabel: inCatalogues(message),
  }),
);

export const countryOptions: readonly FormOption[] = countryList.map(({ code }) => ({
  value: code,
  label: formMessages[`country${code}`] ?? code,
  localLabel: ({ locale }) => localCountryName(code, locale),
}));

export function filterCountryOptions(allowedCountries?: readonly string[]): readonly FormOption[] {
  if (!allowedCountries) return countryOptions;
  return countryOptions.filter(({ value }) => allowedCountries.includes(String(value)));
}

const provinceOptionsByCountry = new Map<unknown, readonly FormOption[]>([
  ['VM', regionOptions],
  ['US', usStateOptions],
]);

/**
 * Updates a question's region or state options when the country at `countryPath` in the form
 * changes.
 */
export function provinceDependencyProps(countryPath: string): DependencyRule {
  return (values, question) =>
    withOptions(question, provinceOptionsByCountry.get(readPath(values, countryPath)) ?? []);
}
