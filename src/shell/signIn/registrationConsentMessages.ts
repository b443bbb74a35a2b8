/*
 * Holds the texts of the consent step of a registration: the title, the descriptions of the
 * platform, the pointers to the legal documents, the consent checkboxes and the reminder to tick a
 * required one. Each entry pairs an id, by which react-intl looks up a translation, with the
 * English text used when the current locale has none. Nothing is formatted here; whoever shows a
 * text supplies the values for its placeholders.
 */
import { defineMessages } from 'react-intl';

/**
 * Each name in braces needs a value under exactly that name when the text is formatted; without
 * one, react-intl reports an error and leaves the text unfilled. One value can serve several
 * places: softwareAgreementLink occurs twice in termsConsentSoftwareAgreementText. The prefixes of
 * the ids differ, so an id can't be derived from its key, and a changed id no longer finds its
 * translations.
 */
export const registrationConsentMessages = defineMessages({
  title: { id: 'omv.containers.authentication.consent.title', defaultMessage: 'Consent' },
  getStarted: {
    id: 'app.containers.registrationConsent.getStarted',
    defaultMessage: "Let's get started",
  },
  platformDescriptionOrganization: {
    id: 'app.containers.loginPage.platformDescriptionOrganization',
    defaultMessage:
      '{appName} is an easy, secure way to enable better communication and engagement between organizations and individuals.',
  },
  platformDescriptionIndividual: {
    id: 'app.containers.loginPage.platformDescriptionIndividual',
    defaultMessage:
      '{appName} is an easy, secure way to store, manage, and share your health data.',
  },
  privacySoftwareTouHeader: {
    id: 'app.containers.loginPage.privacySoftwareTouHeader',
    defaultMessage: 'Review our Software Agreement, Privacy, and Terms of Use',
  },
  privacyToUHeader: {
    id: 'app.containers.loginPage.privacyToUHeader',
    defaultMessage: 'Review our Privacy and Terms of Use',
  },
  dataStorageToUIndividual: {
    id: 'app.containers.registrationConsent.dataStorageToUIndividual',
    defaultMessage: 'Your personal health information is stored securely in Velmora.',
  },
  dataStorageToUOrganization: {
    id: 'app.containers.registrationConsent.dataStorageToUOrganization',
    defaultMessage: 'All personal health information is securely encrypted and stored in Velmora.',
  },
  optionalSubtext: {
    id: 'app.containers.registrationConsent.optionalSubtext',
    defaultMessage: '(Optional)',
  },
  learnMorePrivacyToU: {
    id: 'app.containers.loginPage.learnMorePrivacyToU',
    defaultMessage:
      'Read our {privacyNoticeLink} and {termsOfUseLink}, or contact us at {infoEmail} if you would like to learn more.',
  },
  termsConsentText: {
    id: 'app.containers.loginPage.termsConsentText',
    defaultMessage: 'I have read and agree to the {privacyNoticeLink} and {termsOfUseLink}.',
  },
  termsConsentSoftwareAgreementText: {
    id: 'app.containers.loginPage.termsConsentSoftwareAgreementText',
    defaultMessage:
      'I have authority as a representative of the organization duly authorized to execute the {softwareAgreementLink} on its behalf, and that the organization agrees to be bound by the terms and conditions of the {softwareAgreementLink}.',
  },
  marketingConsentText: {
    id: 'app.containers.loginPage.marketingConsentText',
    defaultMessage: 'I consent to receive occasional email updates from {appName}.',
  },
  required: {
    id: 'app.containers.registrationConsent.required',
    defaultMessage: 'Please check this box to continue.',
  },
});
