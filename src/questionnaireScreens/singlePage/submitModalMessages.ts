/*
 * Supplies react-intl with the texts of the dialog that asks for confirmation before a
 * questionnaire is submitted. The ids select the translations, and the English defaults stand in
 * where a locale has none.
 */
import { defineMessages } from 'react-intl';

/**
 * `reviewInstructions` contains the placeholder `{goToReviewPage}`, so whoever formats it has to
 * pass a value of that name, and translations have to keep the name unchanged. The other texts
 * need no values.
 */
export const submitModalMessages = defineMessages({
  header: {
    id: 'app.containers.questionnaireResponse.views.submitModal.header',
    defaultMessage: 'Submit?',
  },
  contentHeader: {
    id: 'app.containers.questionnaireResponse.views.submitModal.contentHeader',
    defaultMessage: 'Are you sure you want to submit?',
  },
  submitWarning: {
    id: 'app.containers.questionnaireResponse.views.submitModal.submitWarning',
    defaultMessage: 'Once you submit, you will not be able to make changes.',
  },
  reviewInstructions: {
    id: 'app.containers.questionnaireResponse.views.submitModal.reviewInstructions',
    defaultMessage:
      'You can review what your practitioner will see before you submit. {goToReviewPage}',
  },
  goBackToReview: {
    id: 'app.containers.questionnaireResponse.views.submitModal.goBackToReview',
    defaultMessage: 'Click here to go back and review your summary',
  },
  goToReview: {
    id: 'app.containers.questionnaireResponse.views.submitModal.goToReview',
    defaultMessage: 'Click here to review a concise summary',
  },
  cancelText: {
    id: 'app.containers.questionnaireResponse.views.submitModal.cancelText',
    defaultMessage: 'Cancel',
  },
  submitText: {
    id: 'app.containers.questionnaireResponse.views.submitModal.submitText',
    defaultMessage: 'Submit Now',
  },
});
