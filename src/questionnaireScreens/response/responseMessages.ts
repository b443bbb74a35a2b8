/*
 * Texts for the two failures a person can see, opening and submitting, with a reassurance that the
 * answers typed so far are kept.
 */
import { defineMessages } from 'react-intl';

export const responseMessages = defineMessages({
  initFailed: {
    id: 'app.containers.questionnaireResponse.initFailed',
    defaultMessage: 'The questionnaire could not be opened.',
  },
  submitFailed: {
    id: 'app.containers.questionnaireResponse.submitFailed',
    defaultMessage: 'Your answers could not be submitted.',
  },
  answersKept: {
    id: 'app.containers.questionnaireResponse.answersKept',
    defaultMessage: 'Nothing is lost: all your answers are still here. Please try again.',
  },
});
