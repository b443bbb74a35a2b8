import { defineMessages } from 'react-intl';
import { provinceOptionsWithNone, usStateMessages } from '@/ui';

const labels = defineMessages({
  provinceTerritory: {
    id: 'app.components.formInputs.phn.provinceTerritory',
    defaultMessage: 'Province/Territory',
  },
  healthCardNumber: {
    id: 'app.components.formInputs.phn.healthCardNumber',
    defaultMessage: 'Health Card Number',
  },
  invalidHealthCard: {
    id: 'app.components.formInputs.phn.invalidHealthCard',
    defaultMessage: 'Invalid Health Card Number',
  },
});

/** The texts of the health card input, and the names of regions and US states by their codes. */
export const formInputMessages = {
  ...Object.fromEntries(provinceOptionsWithNone.map(({ code, message }) => [code, message])),
  ...usStateMessages,
  ...labels,
};
