import { defineMessages } from 'react-intl';

/** The names of the six test results have the values of `LabTestResult` as keys. */
export const organizationMessages = defineMessages({
  Positive: { id: 'app.containers.organization.positive', defaultMessage: 'Positive' },
  positiveHelpText: {
    id: 'app.containers.organization.positiveHelpText',
    defaultMessage:
      'Test sample <b>contains</b> COVID-19. This includes test results that are preliminary* positive, positive, and corrected to positive.',
  },
  Negative: { id: 'app.containers.organization.negative', defaultMessage: 'Negative' },
  negativeHelpText: {
    id: 'app.containers.organization.negativeHelpText',
    defaultMessage:
      'Test sample <b>does not contain</b> COVID-19. This includes test results that are preliminary* negative, negative, and corrected to negative.',
  },
  Indeterminate: {
    id: 'app.containers.organization.indeterminate',
    defaultMessage: 'Indeterminate',
  },
  indeterminateHelpText: {
    id: 'app.containers.organization.indeterminateHelpText',
    defaultMessage:
      'Unable to determine if test sample contains COVID-19. This includes preliminary* indeterminate, indeterminate, and corrected to indeterminate results.',
  },
  Invalid: { id: 'app.containers.organization.invalid', defaultMessage: 'Invalid' },
  'Unable to Process': {
    id: 'app.containers.organization.unableToProcess',
    defaultMessage: 'Unable To Process',
  },
  'Presumptive positive': {
    id: 'app.containers.organization.presumptivePositive',
    defaultMessage: 'Presumptive positive',
  },
  testCorrected: { id: 'app.containers.organization.testCorrected', defaultMessage: 'Corrected' },
  testPreliminary: {
    id: 'app.containers.organization.testPreliminary',
    defaultMessage: 'Preliminary',
  },
  testPositive: {
    id: 'app.containers.organization.testPositive',
    defaultMessage: 'Tested Positive',
  },
  testNegative: {
    id: 'app.containers.organization.testNegative',
    defaultMessage: 'Tested Negative',
  },
  testPresumptivePositive: {
    id: 'app.containers.organization.testPresumptivePositive',
    defaultMessage: 'Tested Presumptive Positive',
  },
  testIndeterminate: {
    id: 'app.containers.organization.testIndeterminate',
    defaultMessage: 'Tested Indeterminate',
  },
  testInvalid: { id: 'app.containers.organization.testInvalid', defaultMessage: 'Test invalid' },
  testPreliminaryPositive: {
    id: 'app.containers.organization.testPreliminaryPositive',
    defaultMessage: 'Tested Preliminary Positive',
  },
  testPreliminaryNegative: {
    id: 'app.containers.organization.testPreliminaryNegative',
    defaultMessage: 'Tested Preliminary Negative',
  },
  testPreliminaryIndeterminate: {
    id: 'app.containers.organization.testPreliminaryIndeterminate',
    defaultMessage: 'Tested Preliminary Indeterminate',
  },
  testCorrectedToPositive: {
    id: 'app.containers.organization.testCorrectedToPositive',
    defaultMessage: 'Test corrected to Positive',
  },
  testCorrectedToNegative: {
    id: 'app.containers.organization.testCorrectedToNegative',
    defaultMessage: 'Test corrected to Negative',
  },
  testCorrectedToIndeterminate: {
    id: 'app.containers.organization.testCorrectedToIndeterminate',
    defaultMessage: 'Test corrected to Indeterminate',
  },
  testExpired: {
    id: 'app.containers.organization.testExpired',
    defaultMessage: 'Test result expired',
  },
  testNotProcessed: {
    id: 'app.containers.organization.testNotProcessed',
    defaultMessage: 'Unable to Process',
  },
  testPending: {
    id: 'app.containers.organization.testPending',
    defaultMessage: 'Pending test result',
  },
  testNotAvailable: {
    id: 'app.containers.organization.testNotAvailable',
    defaultMessage: 'No Results',
  },
  testNewOrder: {
    id: 'app.containers.organization.testNewOrder',
    defaultMessage: 'New test ordered',
  },
  testExpiredAndNewOrder: {
    id: 'app.containers.organization.testExpiredAndNewOrder',
    defaultMessage: 'Expired, new test ordered',
  },
  duplicateIdentifier: {
    id: 'app.containers.organization.duplicateIdentifier',
    defaultMessage: 'Another patient exists with the same {identifier}',
  },
  checkoutModalSubmitted: {
    id: 'app.containers.organization.checkoutModalSubmitted',
    defaultMessage: 'The test result has been submitted.',
  },
  checkoutModalNextStep: {
    id: 'app.containers.organization.checkoutModalNextStep',
    defaultMessage: 'Next, check out this individual.',
  },
  recommendationNone: {
    id: 'app.containers.organization.recommendation.None',
    defaultMessage:
      'Please follow the workplace COVID-19 safety protocols for testing. You will be notified when your test results are available.',
  },
  recommendationExpired: {
    id: 'app.containers.organization.recommendation.Expired',
    defaultMessage:
      'Your last test is no longer valid. Please follow the workplace COVID-19 safety protocols for testing.',
  },
  recommendationPreliminaryIndeterminate: {
    id: 'app.containers.organization.recommendation.PreliminaryIndeterminate',
    defaultMessage:
      'Currently unable to determine if your sample contained COVID-19. Please follow up with your workplace and continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationPreliminaryNegative: {
    id: 'app.containers.organization.recommendation.PreliminaryNegative',
    defaultMessage:
      'Preliminary results are initial test results and will be confirmed and updated at a later time. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationPreliminaryPositive: {
    id: 'app.containers.organization.recommendation.PreliminaryPositive',
    defaultMessage:
      'Preliminary results are initial test results and will be confirmed and updated at a later time. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationIndeterminate: {
    id: 'app.containers.organization.recommendation.Indeterminate',
    defaultMessage:
      'The test was unable to determine if your sample contained COVID-19. Please follow up with your workplace and continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationInvalid: {
    id: 'app.containers.organization.recommendation.Invalid',
    defaultMessage:
      'The test was marked invalid. Please followup with your workplace and continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationNegative: {
    id: 'app.containers.organization.recommendation.Negative',
    defaultMessage:
      'Your test sample does <b>not</b> contain COVID-19. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationPositive: {
    id: 'app.containers.organization.recommendation.Positive',
    defaultMessage:
      'Your test sample <b>does</b> contain COVID-19. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationCorrectedToPositive: {
    id: 'app.containers.organization.recommendation.CorrectedToPositive',
    defaultMessage:
      'Your test sample result has been updated to positive. Your test sample <b>does</b> contain COVID-19. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationCorrectedToNegative: {
    id: 'app.containers.organization.recommendation.CorrectedToNegative',
    defaultMessage:
      'Your test sample result has been updated to negative. Your test sample does <b>not</b> contain COVID-19. Please continue to follow your workplace COVID-19 safety protocols.',
  },
  recommendationCorrectedToIndeterminate: {
    id: 'app.containers.organization.recommendation.CorrectedToIndeterminate',
    defaultMessage:
      'Your test sample result has been updated to indeterminate. The test was unable to determine if your sample contained COVID-19. Please follow up with your workplace and continue to follow your workplace COVID-19 safety protocols.',
  },
  selfReported: { id: 'app.containers.organization.selfReported', defaultMessage: 'Self-reported' },
  adminReported: {
    id: 'app.containers.organization.adminReported',
    defaultMessage: 'Reported by an administrator',
  },
  selfAdministered: {
    id: 'app.containers.organization.selfAdministered',
    defaultMessage: 'Self-administered',
  },
  appointmentsTitle: {
    id: 'app.containers.organization.appointmentsTitle',
    defaultMessage: 'Appointments',
  },
  scheduleAppointment: {
    id: 'app.containers.organization.scheduleAppointment',
    defaultMessage: 'Schedule appointment',
  },
  scheduleAppointmentConfirmText: {
    id: 'app.containers.organization.scheduleAppointmentConfirmText',
    defaultMessage: 'Schedule',
  },
  slotFull: { id: 'app.containers.organization.slotFull', defaultMessage: ' - FULL' },
  rescheduleAppointment: {
    id: 'app.containers.organization.rescheduleAppointment',
    defaultMessage: 'Reschedule appointment',
  },
  rescheduleAppointmentConfirmText: {
    id: 'app.containers.organization.rescheduleAppointmentConfirmText',
    defaultMessage: 'Reschedule',
  },
  upcomingAppointments: {
    id: 'app.containers.organization.upcomingAppointments',
    defaultMessage: 'Upcoming appointments',
  },
  pastAppointments: {
    id: 'app.containers.organization.pastAppointments',
    defaultMessage: 'Past appointments',
  },
  emptyAppointments: {
    id: 'app.containers.organization.emptyAppointments',
    defaultMessage: 'No {type}',
  },
  appointmentDetails: {
    id: 'app.containers.organization.appointmentDetails',
    defaultMessage: 'Appointment details',
  },
  appointmentConfirmationCode: {
    id: 'app.containers.organization.appointmentConfirmationCode',
    defaultMessage: 'Confirmation code',
  },
  appointmentActions: {
    id: 'app.containers.organization.appointmentActions',
    defaultMessage: 'Actions',
  },
  appointmentNoShow: {
    id: 'app.containers.organization.appointmentNoShow',
    defaultMessage: 'No show',
  },
  appointmentCheckIn: {
    id: 'app.containers.organization.appointmentCheckIn',
    defaultMessage: 'Check in',
  },
  appointmentCheckOut: {
    id: 'app.containers.organization.appointmentCheckOut',
    defaultMessage: 'Check out',
  },
  appointmentCancel: {
    id: 'app.containers.organization.appointmentCancel',
    defaultMessage: 'Cancel appointment',
  },
  appointmentReschedule: {
    id: 'app.containers.organization.appointmentReschedule',
    defaultMessage: 'Reschedule',
  },
  appointmentCheckInError: {
    id: 'app.containers.organization.appointmentCheckInError',
    defaultMessage: 'Failed to check in',
  },
  appointmentCheckOutError: {
    id: 'app.containers.organization.appointmentCheckOutError',
    defaultMessage: 'Failed to check out',
  },
  appointmentNoShowError: {
    id: 'app.containers.organization.appointmentNoShowError',
    defaultMessage: 'Failed to record the no show',
  },
  appointmentCancelError: {
    id: 'app.containers.organization.appointmentCancelError',
    defaultMessage: 'Failed to cancel the appointment',
  },
  appointmentFetchError: {
    id: 'app.containers.organization.appointmentFetchError',
    defaultMessage: 'Failed to load appointments',
  },
  consentError: {
    id: 'app.containers.organization.consentError',
    defaultMessage: 'Failed to load consent',
  },
  redStatus: { id: 'app.containers.organization.redStatus', defaultMessage: 'Red status' },
  redStatusHelpText: {
    id: 'app.containers.organization.redStatusHelpText',
    defaultMessage: 'Individuals with symptoms or potential exposure reported.',
  },
  greenStatus: { id: 'app.containers.organization.greenStatus', defaultMessage: 'Green status' },
  greenStatusHelpText: {
    id: 'app.containers.organization.greenStatusHelpText',
    defaultMessage: 'Individuals with no symptoms or known exposure reported.',
  },
  noStatus: { id: 'app.containers.organization.noStatus', defaultMessage: 'No status' },
  noStatusHelpText: {
    id: 'app.containers.organization.noStatusHelpText',
    defaultMessage:
      'Individuals who have not completed the assessment within the configured expiry period ({trelVoExpiryPeriodH} hours).',
  },
  expiredStatus: {
    id: 'app.containers.organization.expiredStatus',
    defaultMessage: 'Expired status',
  },
  preliminaryFootNote: {
    id: 'app.containers.organization.preliminaryFootNote',
    defaultMessage:
      '*Preliminary results are initial test results and will be confirmed and updated at a later time.',
  },
  rapidScreening: {
    id: 'app.containers.organization.rapidScreening',
    defaultMessage: 'Rapid screening',
  },
  PCR: { id: 'app.containers.organization.PCR', defaultMessage: 'PCR' },
  needsTesting: {
    id: 'app.containers.organization.components.Overview.needsTesting',
    defaultMessage: 'Needs testing',
  },
  needsTestingHelpText: {
    id: 'app.containers.organization.components.Overview.needsTestingHelpText',
    defaultMessage: 'All individuals with expired or unable to process test results.',
  },
  allIndividuals: {
    id: 'app.containers.organization.components.Overview.allIndividuals',
    defaultMessage: 'All individuals',
  },
  noCategoriesInOrg: {
    id: 'app.containers.organization.components.Overview.noCategoriesInOrg',
    defaultMessage: 'No groups have been created for this organization',
  },
  editGroups: {
    id: 'app.containers.organization.components.Overview.editGroups',
    defaultMessage: 'Edit groups',
  },
  personalInformationEmail: {
    id: 'app.containers.organization.components.Overview.personalInformation.email',
    defaultMessage: 'Email',
  },
  personalInformationDateOfBirth: {
    id: 'app.containers.organization.components.Overview.personalInformation.dateOfBirth',
    defaultMessage: 'Date of birth',
  },
  personalInformationSexAtBirth: {
    id: 'app.containers.organization.components.Overview.personalInformation.sexAtBirth',
    defaultMessage: 'Sex at birth',
  },
  personalInformationGender: {
    id: 'app.containers.organization.components.Overview.personalInformation.gender',
    defaultMessage: 'Gender',
  },
  personalInformationAddress: {
    id: 'app.containers.organization.components.Overview.personalInformation.address',
    defaultMessage: 'Address',
  },
  personalInformationMailingAddress: {
    id: 'app.containers.organization.components.Overview.personalInformation.mailingAddress',
    defaultMessage: 'Mailing address',
  },
  personalInformationPhone: {
    id: 'app.containers.organization.components.Overview.personalInformation.phone',
    defaultMessage: 'Phone',
  },
  personalInformationPHN: {
    id: 'app.containers.organization.components.Overview.personalInformation.PHN',
    defaultMessage: 'Personal Health Number (PHN)',
  },
  personalInformationTessikProvince: {
    id: 'app.containers.organization.components.Overview.personalInformation.tessikProvince',
    defaultMessage: 'Tessik province',
  },
  personalInformationTestingFrequency: {
    id: 'app.containers.organization.components.Overview.personalInformation.testingFrequency',
    defaultMessage: 'Testing frequency',
  },
  personalInformationRoleType: {
    id: 'app.containers.organization.components.Overview.personalInformation.roleType',
    defaultMessage: 'Role type',
  },
  personalInformationPreferredContact: {
    id: 'app.containers.organization.components.Overview.personalInformation.preferredContact',
    defaultMessage: 'Preferred contact',
  },
});
