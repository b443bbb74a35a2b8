/*
 * Holds the texts of the check-in cards: title, descriptions, the hint about registration codes,
 * and button labels. The entries with Solvane in their key serve the status card, which passes
 * them on as descriptors or spreads them into FormattedMessage. The tests compare rendered text
 * with several of these defaults word for word, so a new wording must be changed there as well.
 */
import { defineMessages } from 'react-intl';

/**
 * The a tag in the warning about registration codes marks the part that becomes a link, so whoever
 * renders that message must supply a handler for a, and translations must keep the tag.
 */
export const trackerCardMessages = defineMessages({
  symptomTrackerSolvaneTitle: {
    id: 'omv.containers.home.symptomTrackerSolvaneTitle',
    defaultMessage: 'Status Check-in',
  },
  symptomTrackerDescription: {
    id: 'omv.containers.home.symptomTrackerDescription',
    defaultMessage: 'Help slow the spread of COVID-19. Check-in daily, even if you feel well.',
  },
  symptomTrackerRedoDescription: {
    id: 'omv.containers.home.symptomTrackerRedoDesc',
    defaultMessage: 'If your symptoms change later today, you can complete a new check-in.',
  },
  symptomTrackerSolvaneRedoDescription: {
    id: 'omv.containers.home.symptomTrackerSolvaneRedoDesc',
    defaultMessage:
      'Keep your status up to date by completing the Self-Assessment Tool and Symptom Tracker frequently.',
  },
  evSymptomTrackerAdditionalDescription: {
    id: 'omv.containers.home.evSymptomTrackerAdditionalDescription',
    defaultMessage:
      'This tool was developed for the residents of Estrevale as a daily diary to help support self-monitoring for symptoms of COVID-19.',
  },
  trelVoRegistrationCodeWarning: {
    id: 'omv.containers.home.symptomTrackerRegistrationCodeWarning',
    defaultMessage: 'If you have a registration code, <a>enter the code in Settings</a> first.',
  },
  trelVoRiskStatusDescription: {
    id: 'omv.containers.home.trelVoRiskStatusDescription',
    defaultMessage: 'Complete this check-in to get your COVID-19 risk status.',
  },
  symptomTrackerButton: {
    id: 'omv.containers.home.symptomTrackerButton',
    defaultMessage: 'Complete daily check-in',
  },
  symptomTrackerRedoButton: {
    id: 'omv.containers.home.symptomTrackerRedoButtonText',
    defaultMessage: 'Check-in again',
  },
  symptomTrackerSolvaneButton: {
    id: 'omv.containers.home.symptomTrackerSolvaneButton',
    defaultMessage: 'Check-in',
  },
});
