/*
 * Builds a form field that edits one entry of a patient's `address` list. `toFieldValue` flattens
 * the matching entry into answers, `fromFieldValue` turns answers back into a one-entry list, and
 * `setModelValue` merges that entry into the patient. All three work with the same address type,
 * so that a field for postal addresses leaves physical ones alone.
 */
import { Address, type RawAddress, replaceEntry } from '@/fhir';
import { isEmptyAnswer } from '@/questionnaire/model';
import { formMessages } from '../formMessages/formMessages';
import type { FormField } from './formField';
import { filterCountryOptions, provinceDependencyProps } from './placeOptions';

const addressTypes = ['physical', 'postal', 'both'] as const;

export type AddressType = (typeof addressTypes)[number];

export type AddressFieldValue = Partial<
  Record<'type' | 'line1' | 'line2' | 'city' | 'province' | 'country' | 'postalCode', string | null>
>;

type Options = {
  name: string;
  label: string;
  /** Type of the address that the field edits. Without it, the field edits the first address. */
  type?: AddressType;
  allowedCountries?: readonly string[];
};

export function buildAddressField(options: Options): FormField<AddressFieldValue, RawAddress[]> {
  const { name, label, type, allowedCountries } = options;
  // The comparison is exact: an address stored as `both` matches neither a `physical` nor a
  // `postal` field.
  const isShown = (address: RawAddress) => !type || address.type === type;
  const text = { inputType: 'text' };
  const wide = { columnSpan: 4 };
  const narrow = { columnSpan: 2 };

  return {
    name,
    label,
    stateKey: 'address',
    layoutProps: { groupBorders: true },
    subQuestions: [
      {
        name: `${name}.line1`,
        label: formMessages.line1,
        helpText: formMessages.line1help,
        componentProps: text,
      },
      { name: `${name}.line2`, label: formMessages.line2, componentProps: text },
      {
        name: `${name}.country`,
        label: formMessages.country,
        componentProps: { inputType: 'select', options: filterCountryOptions(allowedCountries) },
        layoutProps: wide,
      },
      {
        name: `${name}.province`,
        label: formMessages.province,
        componentProps: { inputType: 'select' },
        layoutProps: narrow,
        computeDependencyProps: provinceDependencyProps(`${name}.country`),
      },
      { name: `${name}.city`, label: formMessages.city, componentProps: text, layoutProps: wide },
      {
        name: `${name}.postalCode`,
        label: formMessages.postalCode,
        componentProps: text,
        layoutProps: narrow,
      },
    ],
    fromFieldValue: ({ type: ownType, ...parts } = {}) => {
      // `type` is left out of this check, so `{ type: 'postal', city: '' }` counts as empty. The
      // result is then undefined, which makes `setModelValue` remove the entry.
      if (isEmptyAnswer(parts)) return undefined;
      const { line1, line2, city, province, country, postalCode } = parts;
      const line = [line1, line2].filter((text): text is string => Boolean(text));
      // The field's own type wins over the one in the answer, so that `setModelValue` finds this
      // entry again with `isShown`.
      const address = { type: type ?? ownType, line, city, state: province, country, postalCode };
      return [address as RawAddress];
    },
    toFieldValue: (addresses) => {
      if (!addresses) return undefined;
      const shown = addresses.find(isShown);
      // A list without a matching address gives blank answers rather than undefined.
      return {
        type: addressTypes.find((known) => known === shown?.type) ?? '',
        line1: shown?.line?.[0] ?? '',
        line2: shown?.line?.[1] ?? '',
        city: shown?.city ?? '',
        province: shown?.state ?? '',
        country: shown?.country ?? '',
        postalCode: shown?.postalCode ?? '',
      };
    },
    setModelValue: (patient, addresses) => ({
      ...patient,
      address: replaceEntry(patient.address, isShown, (shown) => {
        const changes = addresses?.find(isShown);
        if (!changes) return undefined;
        // Stored properties that the form does not edit survive, while an edited part overwrites
        // its old value even when it is undefined.
        const address = { ...shown, ...changes };
        // `text` is rebuilt from the merged parts, since the stored one may still describe the old
        // address.
        return { ...address, text: Address.buildAddressTextFromFhir(address) };
      }),
    }),
  };
}
