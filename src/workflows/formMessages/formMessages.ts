/*
 * Builds one flat table of react-intl descriptors, in which a label or an option's text is found
 * by key. Fixed texts are written out, while those for places are generated from three existing
 * tables. Each table is first reduced to pairs of code and name, and `placeMessages` then turns
 * the pairs into entries. The word before the code keeps the tables apart: a code CA would give
 * `usStateCA` from one and `countryCA` from another.
 */
import { defineMessages, type MessageDescriptor } from 'react-intl';
import { countryList } from '@/inputs';
import { usStateOptions } from '@/ui';
import { regions } from '@/vocabulary';

/**
 * Code looks a text up by its key, but translations are matched by `id`, and the two can differ in
 * form: `phone` has the id `form.date.phone`. Changing an id detaches the text from its
 * translations.
 */
const fieldMessages = defineMessages({
  yes: { id: 'form.parser.yes', defaultMessage: 'Yes' },
  no: { id: 'form.parser.no', defaultMessage: 'No' },
  male: { id: 'form.sexAtBirth.male', defaultMessage: 'Male' },
  female: { id: 'form.sexAtBirth.female', defaultMessage: 'Female' },
  decline: { id: 'form.sexAtBirth.decline', defaultMessage: 'Decline to State' },
  line1: { id: 'form.address.line1', defaultMessage: 'Line 1' },
  line1help: {
    id: 'form.address.line1help',
    defaultMessage: 'Street name, number, direction & P.O. Box etc.',
  },
  line2: { id: 'form.address.line2', defaultMessage: 'Line 2' },
  country: { id: 'form.address.country', defaultMessage: 'Country' },
  province: { id: 'form.address.province', defaultMessage: 'Province' },
  city: { id: 'form.address.city', defaultMessage: 'City' },
  postalCode: { id: 'form.address.postalCode', defaultMessage: 'Postal Code' },
  employee: { id: 'form.roleType.employee', defaultMessage: 'Employee' },
  roleType: { id: 'form.roleType.roleType', defaultMessage: 'Role Type' },
  vendor: { id: 'form.roleType.vendor', defaultMessage: 'Vendor' },
  visitor: { id: 'form.roleType.visitor', defaultMessage: 'Visitor' },
  year: { id: 'form.date.year', defaultMessage: 'Year' },
  month: { id: 'form.date.month', defaultMessage: 'Month' },
  day: { id: 'form.date.day', defaultMessage: 'Day' },
  phone: { id: 'form.date.phone', defaultMessage: 'Phone' },
  email: { id: 'form.date.email', defaultMessage: 'Email' },
  provinceTerritory: {
    id: 'form.phn.provinceTerritory',
    defaultMessage: 'Province/Territory',
  },
  healthCardNumber: { id: 'form.phn.healthCardNumber', defaultMessage: 'Health Card Number' },
});

/**
 * The common shape that the three tables are brought to before `placeMessages` reads them.
 */
type Place = { code: string; name: string };

/**
 * Messages with the names of places from existing tables. Each key is `word` and the place's code.
 */
const placeMessages = (word: string, group: string, places: readonly Place[]) =>
  Object.fromEntries(
    places.map(({ code, name }) => [
      word + code,
      { id: `form.${group}.${code}`, defaultMessage: name },
    ]),
  );

/**
 * A code such as VM-XX loses its prefix, which gives the key `vmProvinceXX` and the id
 * `form.province.XX`. A code without the prefix stays as it is.
 */
const ownRegions = regions.map(({ code, name }) => ({
  code: code.replace('VM-', ''),
  name: name.en,
}));
/**
 * The type of `defaultMessage` allows more than a string, hence the conversion. A missing one
 * would become the text "undefined".
 */
const states = Object.values(usStateOptions).map(({ code, message }) => ({
  code,
  name: String(message.defaultMessage),
}));
const countries = countryList.map(({ code, display }) => ({ code, name: display }));

/** The texts of the form builder's labels and options. */
export const formMessages: typeof fieldMessages & Readonly<Record<string, MessageDescriptor>> = {
  ...fieldMessages,
  ...placeMessages('vmProvince', 'province', ownRegions),
  ...placeMessages('usState', 'state', states),
  ...placeMessages('country', 'country', countries),
};
