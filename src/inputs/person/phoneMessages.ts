/*
 * Defines the error texts of the phone input and the options for the type of a number.
 */
import { defineMessages } from 'react-intl';
import { phoneUses } from '@/questionnaire/answers';
import { phoneFieldMessages } from '@/ui';

export const phoneMessages = defineMessages({
  incompletePhoneNumber: {
    id: 'app.components.FormInputs.phone.incompletePhoneNumber',
    defaultMessage: 'Invalid or incomplete phone number',
  },
  specifyTypeOfPhoneNumber: {
    id: 'app.components.FormInputs.phone.specifyTypeOfPhoneNumber',
    defaultMessage: 'Please specify type of phone number',
  },
});

/**
 * The options keep the order of `phoneUses`. `display` is the untranslated default text, whereas
 * `message` can be translated.
 */
export const phoneTypeOptions = phoneUses.map((code) => ({
  code,
  display: phoneFieldMessages[code].defaultMessage,
  message: phoneFieldMessages[code],
}));
