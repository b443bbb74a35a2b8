import { defineMessages } from 'react-intl';

export const welcomeMessages = defineMessages({
  welcomeAndCollectionNotice: {
    id: 'omv.containers.welcome.welcomeAndCollectionNotice',
    defaultMessage: 'Welcome and Collection Notice',
  },
  privacy: {
    id: 'omv.containers.welcome.privacy',
    defaultMessage:
      'Solvane Health will only collect, use and disclose your information in accordance with the {privacyLink}',
  },
  recommendations: {
    id: 'omv.containers.welcome.recommendations',
    defaultMessage: 'Provides the latest updates and recommendations from trusted experts.',
  },
  partnershipVMEV: {
    id: 'omv.containers.welcome.partnership.VMEV',
    defaultMessage:
      'Content developed by the EV Ministry of Health in partnership with Solvane Health.',
  },
  anonymousInfo: {
    id: 'omv.containers.welcome.anonymousInfo',
    defaultMessage:
      'Your information will be anonymously used to coordinate the province’s COVID-19 response.',
  },
  welcome: { id: 'omv.containers.welcome.welcome', defaultMessage: 'Welcome' },
  welcomeTitle: {
    id: 'omv.containers.welcome.welcomeTitle',
    defaultMessage: 'Welcome to Solvane Health!',
  },
  welcomeDescription: {
    id: 'omv.containers.welcome.welcomeDescription',
    defaultMessage:
      'Stay safe and also help ensure the safety of the people in your organization by monitoring for COVID-19 symptoms and following the latest guidelines.',
  },
});

export const countryWelcomeMessages = defineMessages({
  velmoraAppDesc: {
    id: 'omv.containers.welcome.partnership.velmoraAppDesc',
    defaultMessage: 'The latest updates, trusted resources, and personalized symptom tracking.',
  },
  developedBy: {
    id: 'omv.containers.welcome.velmora.developedBy',
    defaultMessage: 'Content developed by Health Velmora in partnership with Solvane Health.',
  },
  anonInformation: {
    id: 'omv.containers.welcome.velmora.anonymousInformation',
    defaultMessage:
      "The information you provide will be anonymously used to coordinate Velmora's response to COVID-19.",
  },
});
