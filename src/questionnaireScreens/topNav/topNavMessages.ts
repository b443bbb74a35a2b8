/*
 * Holds the texts of the questionnaire's top bar, its help menu, the offline banner and the
 * support dialog. Components pass these descriptors to react-intl, which looks up the translation
 * by `id` and falls back to `defaultMessage`. Changing an `id` therefore cuts the message off from
 * its existing translations.
 */
import { defineMessages } from 'react-intl';

/**
 * `percentage` must be supplied by the component that shows `percentComplete`, and the percent
 * sign is already in the text. `helpButton` names the icon button, whereas `helpMenu` names both
 * the popover and the list in it.
 */
export const topNavMessages = defineMessages({
  percentComplete: {
    id: 'app.components.questionnaireTopNav.percentComplete',
    defaultMessage: '{percentage}% complete',
  },
  helpButton: { id: 'app.components.questionnaireTopNav.helpButton', defaultMessage: 'help menu' },
  helpMenu: {
    id: 'app.components.questionnaireTopNav.helpMenu',
    defaultMessage: 'questionnaire help menu',
  },
  tutorial: { id: 'app.components.questionnaireTopNav.tutorial', defaultMessage: 'Tutorial' },
  frequentlyAskedQuestions: {
    id: 'app.components.questionnaireTopNav.frequentlyAskedQuestions',
    defaultMessage: 'Frequently asked questions',
  },
  support: { id: 'app.components.questionnaireTopNav.support', defaultMessage: 'Support' },
  privacyNotice: {
    id: 'app.components.questionnaireTopNav.privacyNotice',
    defaultMessage: 'Privacy notice',
  },
  offline: {
    id: 'app.components.networkError.offlineMessage',
    defaultMessage: 'No internet connection',
  },
});

/**
 * The name `supportEmail` in the technical text must match the key in the `values` that
 * `SupportModal` passes, also in translations.
 */
export const supportModalMessages = defineMessages({
  supportModalHeader: {
    id: 'app.components.modal.supportModal.supportModalHeader',
    defaultMessage: 'Support',
  },
  medicalSupportHeader: {
    id: 'app.components.modal.supportModal.medicalSupportHeader',
    defaultMessage: 'Medical support',
  },
  medicalSupportText: {
    id: 'app.components.modal.supportModal.medicalSupportText',
    defaultMessage:
      "For medical and appointment questions, please contact your practitioner's office.",
  },
  technicalSupportHeader: {
    id: 'app.components.modal.supportModal.technicalSupportHeader',
    defaultMessage: 'Technical support',
  },
  technicalSupportText: {
    id: 'app.components.modal.supportModal.technicalSupportText',
    defaultMessage:
      'Email the Solvane Health team at {supportEmail}. Please do not include personal health information in your email',
  },
  technicalSupportDisclaimer: {
    id: 'app.components.modal.supportModal.technicalSupportDisclaimer',
    defaultMessage:
      'We will not be able to answer any questions related to your appointment or care with your practitioner.',
  },
});
