/*
 * Holds the form builder's own texts. The keys of `formValidationMessages` also define the type
 * `FormValidationType` and are how `useFieldCheck` looks up an error, so a new kind of validation
 * needs an entry there.
 */
import { defineMessages } from 'react-intl';

/** Error messages by the kind of validation that failed. */
export const formValidationMessages = defineMessages({
  required: { id: 'form.validation.required', defaultMessage: 'This field is required' },
  requiredIfOthersNotEmpty: {
    id: 'form.validation.requiredIf',
    defaultMessage: 'This field is required',
  },
  phone: {
    id: 'form.validation.phone',
    defaultMessage: 'Invalid or incomplete phone number',
  },
  phn: { id: 'form.validation.phn', defaultMessage: 'Invalid Health Card Number' },
});

/**
 * Marks a required question from the start, unlike the error for a missing answer.
 */
export const { requiredMarkerMessage } = defineMessages({
  requiredMarkerMessage: { id: 'form.field.required', defaultMessage: 'Required' },
});

export const repeatableMessages = defineMessages({
  addAnother: { id: 'form.repeatable.addAnother', defaultMessage: 'Add Another' },
});

/**
 * The text says "above", so the alert belongs below the questions.
 */
export const { incompleteMessage } = defineMessages({
  incompleteMessage: {
    id: 'form.incomplete',
    defaultMessage: 'Some answers are missing or need a change. They are marked above.',
  },
});
