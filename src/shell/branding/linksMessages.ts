/*
 * Declares the texts of links to the company's and the governments' pages. The link components
 * take a descriptor from here and format it in the user's locale. One descriptor can serve several
 * links: privacyNotice labels both the notice and the overview in the legal links, so a change to
 * its text shows in each of them.
 */
import { defineMessages } from 'react-intl';

/**
 * Keys and ids do not always correspond: the id that ends in "privacyOverview" belongs to
 * readPrivacyOverview, while the key privacyOverview has an id of its own. Two texts need values
 * when they are formatted: `website` consists of nothing but companyWebsiteUrl, and
 * `researchApproach` contains appName. Without them react-intl reports an error and shows the text
 * with its placeholder.
 */
export const linksMessages = defineMessages({
  company: { id: 'app.containers.Links.solvaneHealthLabel', defaultMessage: 'Solvane Health' },
  collectionNotice: {
    id: 'app.containers.Links.solvaneHealthCollectionNotice',
    defaultMessage: 'Collection Notice',
  },
  privacyNotice: {
    id: 'app.containers.Links.solvaneHealthPrivacy',
    defaultMessage: 'Privacy Notice',
  },
  disclaimer: {
    id: 'app.containers.Links.solvaneHealthNoticeOfDisclaimer',
    defaultMessage: 'Notice of Disclaimer',
  },
  supportCentre: {
    id: 'app.containers.Links.solvaneHealthSupportCentre',
    defaultMessage: 'Support Centre',
  },
  website: {
    id: 'app.containers.Links.solvaneHealthWebsite',
    defaultMessage: '{companyWebsiteUrl}',
  },
  softwareAgreement: {
    id: 'app.containers.Links.solvaneHealthSoftwareAgreement',
    defaultMessage: 'Software Agreement',
  },
  termsOfUse: { id: 'app.containers.Links.solvaneHealthTos', defaultMessage: 'Terms of Use' },
  readPrivacyOverview: {
    id: 'app.containers.Links.privacyOverview',
    defaultMessage: 'Read our privacy overview',
  },
  privacyOverview: {
    id: 'app.containers.Links.solvaneHealthPrivacyOverview',
    defaultMessage: 'Privacy overview',
  },
  summaryOfChanges: {
    id: 'app.containers.Links.solvaneSummaryOfChanges',
    defaultMessage: 'review a summary of the updates here',
  },
  feedbackSurvey: {
    id: 'app.containers.Links.solvaneHealthFeedbackSurvey',
    defaultMessage: 'feedback survey',
  },
  faqs: {
    id: 'app.containers.Links.solvaneHealthFrequentlyAskedQuestions',
    defaultMessage: 'FAQs',
  },
  researchApproach: {
    id: 'app.containers.Links.researchApproach',
    defaultMessage: 'Learn more about Research at {appName}.',
  },
  healthMinistry: {
    id: 'app.containers.Links.healthVelmoraLabel',
    defaultMessage: 'Health Velmora',
  },
  governmentOfEV: {
    id: 'app.containers.Links.governmentOfEV',
    defaultMessage: 'Government of Estrevale',
  },
  governmentOfAurelle: {
    id: 'app.containers.Links.governmentOfAurelle',
    defaultMessage: 'Government of Aurelle',
  },
  governmentOfBrisemont: {
    id: 'app.containers.Links.governmentOfBrisemont',
    defaultMessage: 'Government of Brisemont',
  },
  governmentOfMontverre: {
    id: 'app.containers.Links.governmentOfMontverre',
    defaultMessage: 'Government of Montverre',
  },
});
