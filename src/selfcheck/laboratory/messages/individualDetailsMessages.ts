/*
 * Holds the react-intl descriptors for an organization's view of one individual: toast texts,
 * modal titles, section headings, location history, rapid test summaries and consent prompts. The
 * object has no logic or state; components select an entry by key and supply the values for its
 * placeholders, and react-intl resolves the id against the active locale before formatting. Some
 * entries are complete sentences, while others are short labels that stand alone or can fill a
 * placeholder in another message. The id prefixes follow the area of the screen, so related
 * entries share a path even where their keys look different.
 */
import { defineMessages } from 'react-intl';

/**
 * Keys and ids don't always match: deleteModalTitle ends in `DeleteModal.title` and locationExit
 * in `LocationDiaryEntries.exit`, so search translations by id, which is case-sensitive.
 * Placeholder names are not interchangeable either: a person is `individual` in consentUpdated,
 * `individualName` in the delete modal and `name` in the consent texts, and a missing value makes
 * formatting fail and leaves raw braces on screen. With consentType "Rapid screen",
 * consentIsRequired starts "Rapid screen consent is required". That message and noCollectionTypes
 * also need a `link` function among their values to render the tagged words;
 * noCollectionTypesRapidScreeningCoordinator covers the same condition without a link.
 */
export const individualDetailsMessages = defineMessages({
  failedToFetchIndividual: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToFetchIndividual',
    defaultMessage: 'Failed to fetch individual or their managers',
  },
  failedToFetchLocationDiary: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToFetchLocationDiary',
    defaultMessage: 'Failed to fetch the location diary',
  },
  errorLoadingPatientData: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.errorLoadingPatientData',
    defaultMessage: 'Error loading patient data',
  },
  failedToSaveConsent: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToSaveConsent',
    defaultMessage: 'Failed to save consent',
  },
  consentUpdated: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.consentUpdated',
    defaultMessage: 'Consent for {individual} has been updated',
  },
  groupsUpdated: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.groupsUpdated',
    defaultMessage: 'Groups updated',
  },
  failedToUpdate: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToUpdate',
    defaultMessage: 'Failed to update',
  },
  failedToUpdatePatient: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToUpdatePatient',
    defaultMessage: 'Failed to update the patient',
  },
  failedToRescheduleAppointment: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToRescheduleAppointment',
    defaultMessage: 'Failed to reschedule the appointment',
  },
  failedToAddTestResult: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.failedToAddTestResult',
    defaultMessage: 'Failed to add the test result',
  },
  testSubmitSuccess: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.testSubmitSuccess',
    defaultMessage: 'COVID-19 test result entry has been submitted.',
  },
  managersUpdated: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.managersUpdated',
    defaultMessage: 'Managers updated',
  },
  removedFromOrganization: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.removedFromOrganization',
    defaultMessage: 'Removed from the organization',
  },
  pleaseCheckIndividual: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.pleaseCheckIndividual',
    defaultMessage: 'Please check in this individual before entering a test result!',
  },
  multipleCheckinsFound: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.toast.multipleCheckinsFound',
    defaultMessage: 'Multiple check-ins found, please check in to only one appointment!',
  },
  deleteModalDescription: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.DeleteModal.description',
    defaultMessage: "You will no longer have access to {individualName}'s COVID-19 risk status",
  },
  deleteModalTitle: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.DeleteModal.title',
    defaultMessage: 'Remove {individualName}',
  },
  deleteModalTitle1: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.DeleteModal.title1',
    defaultMessage: 'Remove {individualName} from this organization?',
  },
  editModalTitle: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.EditModal.title',
    defaultMessage: 'Edit personal information',
  },
  editPersonalSettingsModalTitle: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.EditPersonalSettings.title',
    defaultMessage: 'Edit personal settings',
  },
  editPersonalSettingsToastSuccess: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.EditPersonalSettings.toast.success',
    defaultMessage: 'Personal settings updated',
  },
  rapidTestEntryModalTitle: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.RapidTestEntryModal.title',
    defaultMessage: 'Add test results',
  },
  rapidTestEntryModalConfirm: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.modals.RapidTestEntryModal.confirmText',
    defaultMessage: 'Review summary',
  },
  managers: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.managers',
    defaultMessage: 'Managers',
  },
  personalInformation: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalInformation',
    defaultMessage: 'Personal information',
  },
  personalSettings: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettings',
    defaultMessage: 'Personal settings',
  },
  personalSettingsRudir19: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsRudir19',
    defaultMessage: 'COVID-19',
  },
  personalSettingsOnSitePcrTest: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsOnSitePcrTest',
    defaultMessage: 'On site PCR Test',
  },
  personalSettingsTestingFrequency: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsTestingFrequency',
    defaultMessage: 'Testing frequency',
  },
  personalSettingsHomeCollection: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsHomeCollection',
    defaultMessage: 'Home collection',
  },
  personalSettingsEligibility: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsEligibility',
    defaultMessage: 'Eligibility',
  },
  personalSettingsEligibilityHelpText: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsEligibility.helpText',
    defaultMessage: 'Set the ability for an individual to request a COVID-19 Home Collection Kit',
  },
  personalSettingsTessikProvince: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.personalSettingsTessikProvince',
    defaultMessage: 'Tessik province',
  },
  statusOverview: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.statusOverview',
    defaultMessage: 'Status overview',
  },
  groups: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.groups',
    defaultMessage: 'Groups',
  },
  selectGroup: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.selectGroup',
    defaultMessage: 'Select a group',
  },
  saveGroups: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.saveGroups',
    defaultMessage: 'Save groups',
  },
  covidCarnWellTests: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.covidCarnWellTests',
    defaultMessage: 'COVID-19 Carnwell Tests',
  },
  covidTestResults: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.covidTestResults',
    defaultMessage: 'COVID-19 Test Results',
  },
  covidSelfAssessmentStatus: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.covidSelfAssessmentStatus',
    defaultMessage: 'COVID-19 Risk Self-Assessment Status',
  },
  completeSelfAssessment: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.completeSelfAssessment',
    defaultMessage: 'Complete self-assessment',
  },
  removeFromOrganization: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.removeFromOrganization',
    defaultMessage: 'Remove from organization',
  },
  generateRequisition: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.generateRequisition',
    defaultMessage: 'Generate requisition',
  },
  generateLabel: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.generateLabel',
    defaultMessage: 'Generate label',
  },
  addTestResult: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.addTestResult',
    defaultMessage: 'Add test result',
  },
  locationHistory: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.locationHistory',
    defaultMessage: 'Location history',
  },
  noEntriesFound: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.noEntriesFound',
    defaultMessage: 'No entries found',
  },
  locationExit: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.exit',
    defaultMessage: 'Exit',
  },
  locationEnter: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.enter',
    defaultMessage: 'Enter',
  },
  location: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.location',
    defaultMessage: 'Location',
  },
  covidRiskStatus: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.LocationDiaryEntries.covidRiskStatus',
    defaultMessage: 'COVID-19 risk status',
  },
  importKeyPHN: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.importPatientKey.PHN',
    defaultMessage: 'Personal Health Number',
  },
  importKeyEmployeeId: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.importPatientKey.employeeId',
    defaultMessage: 'Employee ID',
  },
  importKeyPhoneNumber: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.importPatientKey.phoneNumber',
    defaultMessage: 'Phone number',
  },
  importKeyQWeLID: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.importPatientKey.QWeLID',
    defaultMessage: 'QWeLID',
  },
  testSummaryScreenDate: {
    id: 'app.containers.Organization.components.Details.testSummary.screenDate',
    defaultMessage: 'Screen date',
  },
  testSummaryScreenStartTime: {
    id: 'app.containers.Organization.components.Details.testSummary.screenStartTime',
    defaultMessage: 'Screen start time',
  },
  testSummaryScreenEndTime: {
    id: 'app.containers.Organization.components.Details.testSummary.screenEndTime',
    defaultMessage: 'Screen end time',
  },
  testSummaryScreenType: {
    id: 'app.containers.Organization.components.Details.testSummary.screenType',
    defaultMessage: 'Screen type',
  },
  testSummaryScreenResults: {
    id: 'app.containers.Organization.components.Details.testSummary.screenResults',
    defaultMessage: 'Screen results',
  },
  testSummaryScreenReportingTime: {
    id: 'app.containers.Organization.components.Details.testSummary.screenReportingTime',
    defaultMessage: 'Screen reporting time',
  },
  testSummaryCollectionMethod: {
    id: 'app.containers.Organization.components.Details.testSummary.collectionMethod',
    defaultMessage: 'Collection method',
  },
  selfAdministered: {
    id: 'app.containers.Organization.components.Details.testSummary.selfAdministered',
    defaultMessage: 'Self administered',
  },
  collectorAdministered: {
    id: 'app.containers.Organization.components.Details.testSummary.collectorAdministered',
    defaultMessage: 'Collector administered',
  },
  testSummaryClinicianReading: {
    id: 'app.containers.Organization.components.Details.testSummary.clinicianReading',
    defaultMessage: 'Clinician reading',
  },
  testSummarylotNumber: {
    id: 'app.containers.Organization.components.Details.testSummary.lotNumber',
    defaultMessage: 'Test kit lot number',
  },
  testSummaryDateReported: {
    id: 'app.containers.Organization.components.Details.testSummary.testSummaryDateReported',
    defaultMessage: 'Date reported',
  },
  testSummaryDateReportedValue: {
    id: 'app.containers.Organization.components.Details.testSummary.testSummaryDateReportedValue',
    defaultMessage: '{date} at {time}',
  },
  testSummaryPhotoSubmitted: {
    id: 'app.containers.Organization.components.Details.testSummary.testSummaryPhotoSubmitted',
    defaultMessage: 'Photo submitted',
  },
  noCollectionTypesRapidScreeningCoordinator: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.noCollectionTypesRapidScreeningCoordinator',
    defaultMessage:
      'There are no collection types set up for this organization. Your Organization Administrator must set this up before you can add a rapid screening result.',
  },
  noCollectionTypes: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.noCollectionTypes',
    defaultMessage:
      'There are no collection types set up for this organization. You must set this up in <link>System Configuration</link> before the coordinators can add a rapid screening result.',
  },
  consentIsRequired: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.consentIsRequired',
    defaultMessage:
      '{consentType} consent is required before you can add test results. Please update this under the <link>Consent</link> section.',
  },
  jzc: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.consentIsRequired.JZC',
    defaultMessage: 'JZC',
  },
  rapidScreen: {
    id: 'app.containers.Organization.components.Details.IndividualsPatientDetails.consentIsRequired.rapidScreen',
    defaultMessage: 'Rapid screen',
  },
  consent: {
    id: 'app.containers.Organization.components.Details.consent.consent',
    defaultMessage: 'Consent',
  },
  consentTitle: {
    id: 'app.containers.Organization.components.Details.consent.title',
    defaultMessage: 'Confirm consent for {name}',
  },
  consentText: {
    id: 'app.containers.Organization.components.Details.consent.consentText',
    defaultMessage: 'Verbal consent received?',
  },
  consentSubtext: {
    id: 'app.containers.Organization.components.Details.consent.subtext',
    defaultMessage:
      'Please share a copy of the {isJzc} JZC consent form with {name}. They must read it before their consent can be confirmed.',
  },
  confirmConsent: {
    id: 'app.containers.Organization.components.Details.consent.confirm',
    defaultMessage: 'Confirm consent',
  },
  consentObtained: {
    id: 'app.containers.Organization.components.Details.consent.obtained',
    defaultMessage: 'Consent obtained',
  },
  individualConsentProvided: {
    id: 'app.containers.Organization.components.Details.consent.individualConsentProvided',
    defaultMessage:
      'Individual has provided consent to rapid screening and sharing their results with the {isJzc} JZQ Screening Pilot Program.',
  },
  consentTitleRapidScreen: {
    id: 'app.containers.Organization.components.Details.consent.rapidScreenTitle',
    defaultMessage: 'Rapid screen consent',
  },
  consentTitleJzc: {
    id: 'app.containers.Organization.components.Details.consent.jzcTitle',
    defaultMessage: 'JZC consent',
  },
  consentTitleVerbal: {
    id: 'app.containers.Organization.components.Details.consent.verbalTitle',
    defaultMessage: 'Verbal consent',
  },
});
