/*
 * Translatable texts of the action screens. `questionnaire` and `profile` are titles for actions
 * whose id has no title of its own, chosen by the task's type.
 */
import { defineMessages } from 'react-intl';

export const actionMessages = defineMessages({
  questionnaire: { id: 'omv.containers.action.questionnaire', defaultMessage: 'Questionnaire' },
  profile: { id: 'omv.containers.action.profile', defaultMessage: 'Your profile' },
  closeSymptomTracker: {
    id: 'omv.containers.action.closeSymptomTracker',
    defaultMessage: 'Close the symptom tracker',
  },
  loadFailed: {
    id: 'omv.containers.action.loadFailed',
    defaultMessage: 'The questions can’t be loaded right now. Check your network connection.',
  },
});
