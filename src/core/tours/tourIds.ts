/** The ids of the guided tours, by which the back end stores each user's progress. */
export const TourId = {
  kwpWelcomeFeaturesSurvey: 'kwp-welcome-features-survey',
  questionnaireMultiPageOnboard: 'questionnaire-multi-page-onboard',
  staffSelfSignup: 'staff-self-signup',
  staffWelcome: 'staff-welcome-tour',
  setupAdminWelcome: 'setup-admin-welcome-tour',
  jzqWelcome: 'jzq-welcome-tour',
  help: 'help-tour',
  sfpsInstructions: 'sfps-instructions',
  healthDocumentsInstructions: 'health-documents-instructions',
  trelVo: 'trel-vo',
  dunmire: 'dunmire',
  jzc: 'jzc',
  bulkImportNotice: 'bulk-import-notice',
  trelvo3Rudir19CheckIn: 'trelvo3-rudir19-check-in',
  kwpOnboarding: 'kwp-onboarding',
} as const;
export type TourId = (typeof TourId)[keyof typeof TourId];
