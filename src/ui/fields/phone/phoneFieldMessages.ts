/*
 * Holds the translatable texts of the phone field, each with a default for locales that lack a
 * translation. `PhoneField` uses the type names only where its caller passes no label.
 */
import { defineMessages } from 'react-intl';

export const phoneFieldMessages = defineMessages({
  mobile: { id: 'app.components.FormInputs.phone.mobile', defaultMessage: 'Mobile' },
  home: { id: 'app.components.FormInputs.phone.home', defaultMessage: 'Home' },
  work: { id: 'app.components.FormInputs.phone.work', defaultMessage: 'Work' },
  type: { id: 'app.components.PhoneField.type', defaultMessage: 'Type of phone number' },
  country: {
    id: 'app.components.PhoneField.country',
    defaultMessage: 'Country of the phone number',
  },
  homeCountry: { id: 'app.components.PhoneField.homeCountry', defaultMessage: 'Velmora' },
});
