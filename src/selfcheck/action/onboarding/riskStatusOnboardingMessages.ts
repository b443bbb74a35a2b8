/*
 * Holds the texts of the risk status slides as react-intl descriptors, each with an id and an
 * English default. The slides pass whole descriptors on, and the text for the current language is
 * looked up by id when it is rendered. One message is a pattern that joins a colour to its
 * meaning, so that a translation can change the order or the punctuation.
 */
import { defineMessages } from 'react-intl';

/**
 * The ids, not the property names, tie a text to its translations, and the two don't always match:
 * the last three ids have another prefix, and the id for the red description ends in
 * `onboard1Red`. Renaming a property is harmless to translations, but changing an id detaches them
 * and leaves the default text. Ids must also stay distinct, as the slides use them as React keys.
 * The placeholders `{colour}` and `{meaning}` must keep their names in every translation, because
 * the slide fills them by name.
 */
export const riskStatusOnboardingMessages = defineMessages({
  riskStatusOnboardingScreen1Title: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1Title',
    defaultMessage: 'What is the COVID-19 Risk Status?',
  },
  riskStatusOnboardingScreen1Description: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1Description',
    defaultMessage:
      'The COVID-19 Risk Status uses a colour code to represent the risk level you pose to others.',
  },
  riskStatusOnboardingScreen1GreenTitle: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1GreenTitle',
    defaultMessage: 'Green',
  },
  riskStatusOnboardingScreen1GreenDescription: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1GreenDescription',
    defaultMessage: 'No symptoms or known exposure reported. Safe to go out.',
  },
  riskStatusOnboardingScreen1RedTitle: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1RedTitle',
    defaultMessage: 'Red',
  },
  riskStatusOnboardingScreen1RedDescription: {
    id: 'omv.containers.action.onboardRiskStatus.onboard1Red',
    defaultMessage: 'Symptoms or potential exposure reported.  Not safe to go out',
  },
  colourMeaning: {
    id: 'omv.containers.action.onboardRiskStatus.colourMeaning',
    defaultMessage: '{colour}: {meaning}',
  },
  riskStatusOnboardingScreen2Title: {
    id: 'omv.containers.action.onboardRiskStatus.onboard2Title',
    defaultMessage: 'How is the status calculated?',
  },
  riskStatusOnboardingScreen2Description: {
    id: 'omv.containers.action.onboardRiskStatus.onboard2Description',
    defaultMessage: 'The status is currently determined by questions asked in the Status check-in',
  },
  riskStatusOnboardingScreen2Question1: {
    id: 'omv.containers.action.onboardRiskStatus.onboard2Question1',
    defaultMessage: 'Any COVID-19 symptoms?',
  },
  riskStatusOnboardingScreen2Question2: {
    id: 'omv.containers.action.onboardRiskStatus.onboard2Question2',
    defaultMessage: 'Travelled outside of Velmora?',
  },
  riskStatusOnboardingScreen2Question3: {
    id: 'omv.containers.action.onboardRiskStatus.onboard2Question3',
    defaultMessage: 'Close contact with a symptomatic person known or suspected to have COVID-19?',
  },
  riskStatusOnboardingScreen3Title: {
    id: 'omv.containers.action.onboardRiskStatus.onboard3Title',
    defaultMessage: 'What do I do with this Status?',
  },
  riskStatusOnboardingScreen3Description1: {
    id: 'omv.containers.selfcheck.containers.onboard3Description1',
    defaultMessage: 'Your status is automatically shared with organizations you have joined',
  },
  riskStatusOnboardingScreen3Description2: {
    id: 'omv.containers.selfcheck.containers.onboard3Description2',
    defaultMessage:
      'These organizations may require you to update your status every 24hrs, 48hrs, etc.',
  },
  riskStatusOnboardingScreen3Description3: {
    id: 'omv.containers.selfcheck.containers.onboard3Description3',
    defaultMessage:
      'Therefore, it is crucial that you keep your information up to date and truthful.',
  },
});
