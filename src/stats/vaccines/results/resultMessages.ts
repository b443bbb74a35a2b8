/*
 * Holds the texts of the two vaccine result screens as react-intl descriptors, each an id with an
 * English default. The screens pass most of them straight to their text components, and hand the
 * texts for failed loading and unjudged answers to MissingResult, which chooses when to show them.
 * The ids of the screening texts lie under `vaccines.results`, those of the adverse-event texts
 * under `vaccines.adverseEvents`.
 */
import { defineMessages } from 'react-intl';

/**
 * Code refers to a text by its key, while react-intl finds the translation by the id, so the two
 * can differ: `resultsHeader` has an id that ends in `results.title`. Changing an id cuts the text
 * off from its translations and brings back the English default. Translations must keep the
 * `{group}` placeholder, as the screen supplies its value under that name. The load-failed texts
 * say "try again" because they appear with a retry; the unjudged ones appear as a plain warning
 * without one. The tests search for "can’t be loaded right now", curly apostrophe included, in
 * both load-failed texts.
 */
export const resultMessages = defineMessages({
  resultsHeader: {
    id: 'omv.containers.vaccines.results.title',
    defaultMessage: 'You are in the {group} group',
  },
  prioritizationTitle: {
    id: 'omv.containers.vaccines.results.prioritization.title',
    defaultMessage: 'Prioritization timeline',
  },
  disclaimer: {
    id: 'omv.containers.vaccines.results.disclaimer',
    defaultMessage:
      'Note: Your results are based on the answers you gave to the screening questionnaire. They may not fully capture the intracacies of the vaccine rollout where you live. Reach out to your local health authority to double check.',
  },
  officialLinkText: {
    id: 'omv.containers.vaccines.results.officialLinkText',
    defaultMessage:
      'Click here to review the official guidelines about vaccine availability in your region.',
  },
  screeningResultWindowTitle: {
    id: 'omv.containers.vaccines.results.screeningResultWindowTitle',
    defaultMessage: 'Vaccine Screening Result',
  },
  enableVaccineNotifications: {
    id: 'omv.containers.vaccines.results.enableVaccineNotifications',
    defaultMessage: 'Enable vaccine notifications',
  },
  disableVaccineNotifications: {
    id: 'omv.containers.vaccines.results.disableVaccineNotifications',
    defaultMessage: 'Disable vaccine notifications',
  },
  stayUpToDate: {
    id: 'omv.containers.vaccines.results.stayUpToDate',
    defaultMessage: 'Stay up to date on vaccine information',
  },
  notificationsOffer: {
    id: 'omv.containers.vaccines.results.notificationsOffer',
    defaultMessage:
      'Vaccination information for your health region is updated regularly. Would you like to receive vaccination notifications?',
  },
  allowNotifications: {
    id: 'omv.containers.vaccines.results.allowNotifications',
    defaultMessage: 'Allow notifications',
  },
  groupLoadFailed: {
    id: 'omv.containers.vaccines.results.groupLoadFailed',
    defaultMessage: 'The result can’t be loaded right now. Check your connection and try again.',
  },
  groupUnjudged: {
    id: 'omv.containers.vaccines.results.groupUnjudged',
    defaultMessage:
      'The answers could not be assessed, so we can’t tell the priority group. Your local health authority can tell you when a vaccine is available.',
  },
  adverseEventsHeader: {
    id: 'omv.containers.vaccines.adverseEvents.title',
    defaultMessage: 'Thank you for reporting any adverse reactions.',
  },
  adverseEventsCopy: {
    id: 'omv.containers.vaccines.adverseEvents.copy',
    defaultMessage:
      'By reporting adverse events you’ve experienced, you are contributing to keeping our community safe and better understanding the side effects of the vaccine. ',
  },
  adverseEventsWindowTitle: {
    id: 'omv.containers.vaccines.adverseEvents.windowTitle',
    defaultMessage: 'Vaccine Adverse Reactions',
  },
  adviceLoadFailed: {
    id: 'omv.containers.vaccines.adverseEvents.adviceLoadFailed',
    defaultMessage:
      'Your advice can’t be loaded right now. Check your connection and try again. If you need help right away, call 9-1-1.',
  },
  adviceUnjudged: {
    id: 'omv.containers.vaccines.adverseEvents.adviceUnjudged',
    defaultMessage:
      'Your answers could not be assessed, so we have no advice for you. If you are worried, talk to a health professional. If you need help right away, call 9-1-1.',
  },
});
