/*
 * Holds the translatable texts of the address input: field labels, length errors and two country
 * names.
 */
import { defineMessages } from 'react-intl';

/**
 * The label keys from `line1` to `postalCode` must equal the names of the answer's parts, because
 * `useAddress` uses one name for both. `US` and `VM` are country codes, by which `countryOptions`
 * looks up these two names. The limits of 50 and 40 are only wording here, so changing them does
 * not change what is accepted.
 */
export const addressMessages = defineMessages({
  line1: { id: 'app.components.FormInputs.address.line1', defaultMessage: 'Line 1' },
  line1help: {
    id: 'app.components.FormInputs.address.line1help',
    defaultMessage: 'Street name, number, direction & P.O. Box etc.',
  },
  line2: { id: 'app.components.FormInputs.address.line2', defaultMessage: 'Line 2' },
  city: { id: 'app.components.FormInputs.address.city', defaultMessage: 'City' },
  state: { id: 'app.components.FormInputs.address.state', defaultMessage: 'Province' },
  country: { id: 'app.components.FormInputs.address.country', defaultMessage: 'Country' },
  postalCode: { id: 'app.components.FormInputs.address.postalCode', defaultMessage: 'Postal Code' },
  lineLength: {
    id: 'app.components.FormInputs.address.lineLength',
    defaultMessage: 'Must be less than or equal to 50 characters',
  },
  cityLength: {
    id: 'app.components.FormInputs.address.cityLength',
    defaultMessage: 'Must be less than or equal to 40 characters',
  },
  US: { id: 'app.components.FormInputs.address.US', defaultMessage: 'United States of America' },
  VM: { id: 'app.components.FormInputs.address.VM', defaultMessage: 'Velmora' },
});
