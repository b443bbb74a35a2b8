/*
 * Supplies react-intl with the texts of the review step and of a PDF viewer. Each entry pairs the
 * id under which a translation is looked up with the English text that is shown when the current
 * locale has no translation.
 */
import { defineMessages } from 'react-intl';

/**
 * An id may differ from its key: `viewerTitle` has an id that ends in `pdfJsViewer.title`.
 * Renaming a key affects only the code, while changing an id cuts the text off from translations
 * stored under it.
 */
export const singlePageMessages = defineMessages({
  review: {
    id: 'app.components.Questionnaire.singlePage.review',
    defaultMessage:
      'Please review your information and ensure that it is correct. Once you leave this page, you will need to contact your care team’s office to make any changes.',
  },
  reviewed: {
    id: 'app.components.Questionnaire.singlePage.reviewed',
    defaultMessage: 'I have reviewed my information',
  },
  singlePageReviewHeader: {
    id: 'app.components.Questionnaire.singlePage.singlePageReviewHeader',
    defaultMessage: 'Review your information',
  },
  singlePageReviewMessage: {
    id: 'app.components.Questionnaire.singlePage.singlePageReviewMessage',
    defaultMessage: 'Please carefully review that all information is correct before submitting.',
  },
  notAvailable: {
    id: 'app.components.pdfJsViewer.notAvailable',
    defaultMessage: 'This file is not available for preview.',
  },
  downloadLink: {
    id: 'app.components.pdfJsViewer.downloadLink',
    defaultMessage: 'Download to view.',
  },
  viewerTitle: {
    id: 'app.components.pdfJsViewer.title',
    defaultMessage: 'PDF Viewer',
  },
});
