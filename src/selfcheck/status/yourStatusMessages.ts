import { defineMessages } from 'react-intl';

/** Texts of the risk status, of the advice for it and of the test results. */
export const yourStatusMessages = defineMessages({
  expiredStatus: {
    id: 'omv.containers.yourstatus.expiredStatus',
    defaultMessage: 'Your status has <b>Expired</b>',
  },
  greenStatus: {
    id: 'omv.containers.yourstatus.greenStatus',
    defaultMessage: 'You have a <b>Green Status</b>',
  },
  redStatus: {
    id: 'omv.containers.yourstatus.redStatus',
    defaultMessage: 'You have a <b>Red Status</b>',
  },
  unknownStatus: {
    id: 'omv.containers.yourstatus.unknownStatus',
    defaultMessage: 'Your status is <b>Unknown</b>',
    description: 'Unknown status when audience is not red or green',
  },
  viewDetails: { id: 'omv.containers.yourstatus.viewDetails', defaultMessage: 'View Details' },

  statusPageRecommendationsHeader: {
    id: 'omv.containers.yourstatus.statusPageRecommendationsHeader',
    defaultMessage: 'What does this mean for me?',
  },
  statusPageGreenRecommendation1Title: {
    id: 'omv.containers.yourstatus.statusPageGreenRecommendation1Title',
    defaultMessage:
      'You may go into the community if you are taking the <a>necessary precautions</a>',
  },
  statusPageGreenRecommendation2Title: {
    id: 'omv.containers.yourstatus.statusPageGreenRecommendation2Title',
    defaultMessage: 'Practice physical distancing',
  },
  statusPageGreenRecommendation2Description: {
    id: 'omv.containers.yourstatus.statusPageGreenRecommendation2Description',
    defaultMessage: 'Stay 2 meters away from others to stop the spread of COVID-19',
  },
  statusPageGuidelineGreenRecommendationWarning: {
    id: 'omv.containers.yourstatus.statusPageGuidelineGreenRecommendationWarning',
    defaultMessage:
      "The above recommendations are based from Health Velmora's guidelines. Read your <aGuidelines>provincial and territorial guidelines</aGuidelines> for further instructions based on your region. Refer to your employer's policies for work-specific guidance.{lineBreak}<aResources>Visit COVID-19 resources for individuals</aResources> for more information.",
  },
  statusPageRedRecommendation1Title: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation1Title',
    defaultMessage: 'Self-Isolate and monitor your symptoms for 14 days',
  },
  statusPageRedRecommendation1Description: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation1Description',
    defaultMessage:
      'Stay home and do not have visitors. Track your symptoms even if you feel healthy',
  },
  statusPageRedRecommendation2Title: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation2Title',
    defaultMessage: 'Call <a>Telehealth</a> or 8-1-1 if you have or develop symptoms',
  },
  statusPageRedRecommendation2Description: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation2Description',
    defaultMessage:
      '<u>In a medical emergency, always call 9-1-1</u> or go to your nearest emergency room',
  },
  statusPageRedRecommendation3Title: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation3Title',
    defaultMessage: 'Follow your workplace policies',
  },
  statusPageRedRecommendation3Description: {
    id: 'omv.containers.yourstatus.statusPageRedRecommendation3Description',
    defaultMessage: 'Contact your employer for guidance on next steps',
  },
  statusPageGuidelineRedRecommendationWarning: {
    id: 'omv.containers.yourstatus.statusPageGuidelineRedRecommendationWarning',
    defaultMessage:
      "The above recommendations are based from Health Velmora's guidelines. COVID-19 testing may be recommended. Read your <aGuidelines>provincial and territorial guidelines</aGuidelines> for further instructions based on your region. Refer to your employer's policies for work-specific guidance.{lineBreak}Visit <aResources>COVID-19 resources for individuals</aResources> for more information.",
  },
  statusPageProvincialAndTerritorialGuidelines: {
    id: 'omv.containers.yourstatus.statusPageProvincialAndTerritorialGuidelines',
    defaultMessage: 'Provincial and territorial guidelines for COVID-19',
  },

  noResults: { id: 'omv.containers.yourstatus.noResults', defaultMessage: 'No Results' },
  testDate: { id: 'omv.containers.yourstatus.testDate', defaultMessage: 'Test Date' },
  result: { id: 'omv.containers.yourstatus.result', defaultMessage: 'Result' },
});
