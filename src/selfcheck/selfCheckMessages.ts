import { defineMessages } from 'react-intl';
import { selfAssessmentHeader } from './selfAssessmentHeader';

/** Texts of the self-assessment, the status, the symptom history and the health profile. */
export const selfCheckMessages = defineMessages({
  selfAssessmentHeader,
  selfAssessmentButtonText: {
    id: 'omv.containers.selfCheck.selfAssessmentButtonText',
    defaultMessage: 'Complete Self-Assessment',
  },
  selfCheckDescription: {
    id: 'omv.containers.selfCheck.selfCheckDescription',
    defaultMessage:
      'Need guidance? Use this tool anytime to see if you need further assessment by a healthcare professional for COVID-19.',
  },
  combinedAssessmentHeader: {
    id: 'omv.containers.selfCheck.combinedAssessmentHeader',
    defaultMessage: 'COVID-19 Check-in',
  },
  combinedSelfCheckDescription: {
    id: 'omv.containers.selfCheck.combinedSelfCheckDescription',
    defaultMessage:
      'Check for symptoms of COVID-19 and determine if you need further assessment for COVID-19 testing by a healthcare provider or at a local collection centre. Checking for symptoms of COVID-19 daily can help public health respond to the COVID-19 emergency.',
  },
  combinedAssessmentButtonText: {
    id: 'omv.containers.selfCheck.combinedAssessmentButtonText',
    defaultMessage: 'Check-in',
  },
  checkIn: { id: 'omv.containers.selfCheck.checkin', defaultMessage: 'COVID-19 Check-in' },
  trackDaily: {
    id: 'omv.containers.selfCheck.trackDaily',
    defaultMessage: 'Track your symptoms daily',
  },
  informationUsage: {
    id: 'omv.containers.selfCheck.informationUsage',
    defaultMessage:
      'Your information will be anonymously used to coordinate Velmora’s COVID-19 response.',
  },
  selfCheck: {
    id: 'omv.containers.selfCheck.shareLocation.selfCheck',
    defaultMessage: 'Self-Check',
  },
  viewRecommendationDetails: {
    id: 'omv.containers.home.viewRecommendationDetails',
    defaultMessage: 'View recommendation details',
  },
  symptomTrackerButtonText: {
    id: 'omv.containers.selfCheck.symptomTrackerButtonText',
    defaultMessage: 'Report your Symptoms',
  },

  shareLocationTitle: {
    id: 'omv.containers.selfCheck.postalCode.shareLocationTitle',
    defaultMessage: 'Share location',
  },
  shareLocation: {
    id: 'omv.containers.selfCheck.postalCode.shareLocation',
    defaultMessage: 'Share your location data',
  },
  shareLocationInstructions: {
    id: 'omv.containers.selfCheck.postalCode.shareLocationInstructions',
    defaultMessage: 'Enter your postal code or share your device location',
  },
  shareLocationInstructionsEV: {
    id: 'omv.containers.selfCheck.postalCode.shareLocationInstructionsEV',
    defaultMessage: 'Enter your postal code',
  },
  shareLocationInstructionsNew: {
    id: 'omv.containers.selfCheck.postalCode.shareLocationInstructionsNew',
    defaultMessage: 'Enter your postal code and/or share your device location',
  },
  helpYourCommunityHeader: {
    id: 'omv.containers.selfCheck.shareLocation.helpYourCommunityHeader',
    defaultMessage: 'Help your community respond to the COVID-19 crisis',
  },
  shareLocationSubheader: {
    id: 'omv.containers.selfCheck.shareLocation.shareLocationSubheader',
    defaultMessage: 'Share your postal code and/or device location',
  },
  shareLocationSubheaderPostalCodeOnly: {
    id: 'omv.containers.selfCheck.shareLocation.shareLocationSubheaderPostalCodeOnly',
    defaultMessage: 'Please share your postal code',
  },
  howYouHelpInformation: {
    id: 'omv.containers.selfCheck.shareLocation.howYouHelpInformation',
    defaultMessage:
      'Help the healthcare system understand and implement localized responses. More data increases response effectiveness.',
  },
  youCanReceiveAlerts: {
    id: 'omv.containers.selfCheck.shareLocation.youCanReceiveAlerts',
    defaultMessage: 'Receive relevant alerts and updates for your area.',
  },
  informationUsageEV: {
    id: 'omv.containers.selfCheck.informationUsageEV',
    defaultMessage: 'Your information is anonymously used to coordinate EV’s COVID-19 response.',
  },
  optionalActionInformation: {
    id: 'omv.containers.selfCheck.shareLocation.optionalActionInformation',
    defaultMessage: 'Providing your location data is optional',
  },
  howToUpdate: {
    id: 'omv.containers.selfCheck.shareLocation.howToUpdate',
    defaultMessage: 'You can also update your preferences at any time in your settings.',
  },
  howToUpdateEV: {
    id: 'omv.containers.selfCheck.shareLocation.howToUpdateEV',
    defaultMessage: 'You can update your preferences at any time in your settings.',
  },
  enterLocationButton: {
    id: 'omv.containers.selfCheck.shareLocation.enterLocationButton',
    defaultMessage: 'Enter location details',
  },
  askLaterButton: {
    id: 'omv.containers.selfCheck.shareLocation.askLaterButton',
    defaultMessage: 'Ask me later',
  },
  neverAgainButton: {
    id: 'omv.containers.selfCheck.shareLocation.neverAgainButton',
    defaultMessage: 'Do not ask me again',
  },

  healthProfile: {
    id: 'omv.containers.selfCheck.healthProfile',
    defaultMessage: 'Health Profile',
  },
  healthProfileDescription: {
    id: 'omv.containers.selfCheck.healthProfileDescription',
    defaultMessage: 'Provide your year of birth and sex at birth for data purposes',
  },
  healthProfileTaskCardTitle: {
    id: 'omv.containers.selfCheck.healthProfile.taskCard.title',
    defaultMessage: 'Your Profile',
  },
  healthProfileTaskCardDescription: {
    id: 'omv.containers.selfCheck.healthProfile.taskCard.description',
    defaultMessage: 'Anonymously share information about you and your health.',
  },
  healthProfileTaskCardAuthor: {
    id: 'omv.containers.selfCheck.healthProfile.taskCard.author',
    defaultMessage: 'Health Velmora',
  },
  healthProfileTaskCardButtonText: {
    id: 'omv.containers.selfCheck.healthProfile.taskCard.buttonText',
    defaultMessage: 'Complete your profile',
  },
  healthProfileTaskCardButtonTextProfileComplete: {
    id: 'omv.containers.selfCheck.healthProfile.taskCard.buttonTextProfileComplete',
    defaultMessage: 'View your profile',
  },
  healthProfileThankYouHeader: {
    id: 'omv.containers.selfCheck.healthProfileThankYouHeader',
    defaultMessage: 'Thank you for helping improve data quality.',
  },
  healthProfileThankYouInstructions: {
    id: 'omv.containers.selfCheck.healthProfileThankYouInstructions',
    defaultMessage:
      "Don't forget to update your profile when there are significant changes to your health.",
  },
  continueToSelfCheck: {
    id: 'omv.containers.selfCheck.shareLocation.continueToSelfCheck',
    defaultMessage: 'Continue to Self-Check',
  },
  yourProfile: { id: 'omv.containers.selfCheck.yourProfile', defaultMessage: 'Your Profile' },
  yourProfileInformation: {
    id: 'omv.containers.selfCheck.yourProfileInformation',
    defaultMessage: 'Your Profile Information',
  },
  lastUpdated: {
    id: 'omv.containers.selfCheck.yourProfile.lastUpdated',
    defaultMessage: 'Last updated:',
  },
  demographicInformation: {
    id: 'omv.containers.selfCheck.yourProfile.demographicInformation',
    defaultMessage: 'Demographic information',
  },
  healthInformation: {
    id: 'omv.containers.selfCheck.yourProfile.healthInformation',
    defaultMessage: 'Health information',
  },
  occupationInformation: {
    id: 'omv.containers.selfCheck.yourProfile.occupationInformation',
    defaultMessage: 'Occupation information',
  },
  editMyInformation: {
    id: 'omv.containers.selfCheck.yourProfile.editMyInformation',
    defaultMessage: 'Edit my information',
  },
  reportedResult: {
    id: 'omv.containers.selfCheck.healthProfile.reportedResult',
    defaultMessage: 'Reported result',
  },

  shareStatus: { id: 'omv.containers.selfCheck.shareStatus', defaultMessage: 'Share status' },
  shareYourStatus: {
    id: 'omv.containers.selfCheck.shareYourStatus',
    defaultMessage: 'Share your status',
  },
  shareYourStatusHeading: {
    id: 'omv.containers.selfCheck.shareYourStatusHeading',
    defaultMessage: 'Share your COVID-19 risk status',
  },
  shareYourStatusDescription: {
    id: 'omv.containers.selfCheck.shareYourStatusDescription',
    defaultMessage:
      'Easily let others know whether you can safely go about your community without putting others at risk.',
  },
  shareYourStatusNativeShare: {
    id: 'omv.containers.selfCheck.shareYourStatusNativeShare',
    defaultMessage: 'Share through email, text message, social media and more.',
  },
  shareYourStatusSaveImage: {
    id: 'omv.containers.selfCheck.shareYourStatusSaveImage',
    defaultMessage: 'Save an image of your status to your device.',
  },
  shareYourStatusDownloadImage: {
    id: 'omv.containers.selfCheck.shareYourStatusDownloadImage',
    defaultMessage: 'Download status card',
  },
  shareYourStatusCompletedOn: {
    id: 'omv.containers.selfCheck.shareYourStatusCompletedOn',
    defaultMessage: 'Completed on {date}',
    description: 'Completed on date when a status is available',
  },
  latestRiskStatusSubtitleText: {
    id: 'omv.containers.selfCheck.latestRiskStatusSubtitleText',
    defaultMessage: 'Last updated {date} ({time})',
    description: 'Last updated date and time text when a status is available',
  },
  riskStatusCalculationDescription: {
    id: 'omv.containers.selfCheck.riskStatusCalculationDescription',
    defaultMessage: 'Please complete the below items to update your status.',
    description: 'Text describing where the risk status is calculated from',
  },
  unknownRiskStatus: {
    id: 'omv.containers.selfCheck.unknownRiskStatus',
    defaultMessage: 'Unknown Status',
    description: 'Last updated status text when no status is available',
  },
  unknownRiskStatusDescriptionText: {
    id: 'omv.containers.selfCheck.unknownRiskStatusDescriptionText',
    defaultMessage: 'Please complete the below items to receive your status.',
    description: 'Last updated description text when no status is available',
  },
  unknownRiskStatusSubtitleText: {
    id: 'omv.containers.selfCheck.unknownRiskStatusSubtitleText',
    defaultMessage: 'No information available',
    description: 'Last updated date and time text when no status is available',
  },

  symptomTrackerHistory: {
    id: 'omv.containers.selfCheck.symptomTrackerHistory',
    defaultMessage: 'Symptom History',
  },
  viewSymptomHistory: {
    id: 'omv.containers.selfCheck.viewSymptomHistory',
    defaultMessage: 'View Symptom History',
  },
  rudir19TestResult: {
    id: 'omv.containers.selfCheck.symptomSummary.symptomHistory.rudir19TestResult',
    defaultMessage: 'COVID-19 Test Result',
  },
  rudir19TestResults: {
    id: 'omv.containers.selfCheck.symptomSummary.symptomHistory.rudir19TestResults',
    defaultMessage: 'COVID-19 Test Results',
  },
  result: {
    id: 'omv.containers.selfCheck.symptomSummary.symptomHistory.result',
    defaultMessage: 'Result',
  },
  testResultsHeader: {
    id: 'omv.containers.home.testResultsHeader',
    defaultMessage: 'Test Results',
  },
  testResultsMessage: {
    id: 'omv.containers.home.testResultsMessage',
    defaultMessage: 'View all test results from CarnWell',
  },
  testHistory: { id: 'omv.containers.home.testHistory', defaultMessage: 'Test History' },
  upcomingTest: { id: 'omv.containers.home.upcomingTest', defaultMessage: 'Upcoming Test' },
  frequencyInstructions: {
    id: 'omv.containers.home.frequencyInstructions',
    defaultMessage: 'Required every {freq}',
  },
});
