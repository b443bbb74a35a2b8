/*
 * Declares the texts about earlier answers and suggested options as react-intl descriptors.
 * Nothing is translated here: the `id` finds the translation when a component formats the message,
 * and `defaultMessage` is the fallback, so a changed `id` loses its existing translations.
 */
import { defineMessages } from 'react-intl';

export const questionMessages = defineMessages({
  confirmEarlierAnswer: {
    id: 'app.components.question.confirmEarlierAnswer',
    defaultMessage: 'You gave this answer earlier. Please confirm it or change it.',
  },
  chooseEarlierAnswerAgain: {
    id: 'app.components.question.chooseEarlierAnswerAgain',
    defaultMessage: 'You gave this answer earlier. Choose it again to confirm it, or change it.',
  },
  earlierAnswerExpired: {
    id: 'app.components.question.earlierAnswerExpired',
    defaultMessage: 'Your earlier answer is too old to be used again. Please answer anew.',
  },
  suggestions: {
    id: 'app.components.question.suggestions',
    defaultMessage: 'Add one of these:',
    description: 'Stands above buttons, each of which adds an answer to a list',
  },
});
