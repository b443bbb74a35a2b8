import type { Features } from './features';

/** Descriptions of the features for administrators, in English only. */
export const FEATURE_DESCRIPTIONS: Readonly<Partial<Record<Features, string>>> = {
  accountPreferences: 'Enable account settings page for customizing account preferences',
  advancedFilters: 'Advanced dashboard filters',
  trelvo3carePlan: 'Create tasks and carePlans for the trelvo3 workflow (temporary)',
  jzc: 'JZC Features',
  rudir19checkIn: 'Enables COVID-19 Check-in for trelvo3 app',
  rudir19vaccinePassport: 'Allows creation of COVID-19 Vaccination Passport in trelvo3 app (POC)',
  dashboardColumnCustomization:
    'Allow the organization to customize which columns to use on the dashboard',
  exportIndividuals: 'Allow exporting patient data as a CSV',
  exportDataReports: 'Export organization reports for data analytics',
  globalPublicDocumentReferences: 'Allow uploading to public s3 bucket',
  carnWellTesting: 'Enable DunMire feature for COVID-19 testing',
  carnWellPcrTesting: 'Enable PCR related feature for COVID-19 testing',
  carnwellSelfCollection: 'Allow Unobserved self collection for COVID-19 testing',
  carnwellVirtualSC: 'Allow Observed self collection for COVID-19 testing',
  locationDiaries: 'Enables location checkin functionality for enterprise',
  managerHierarchy: 'Enable manager hierarchy reporting',
  managerView: 'Enable manager view',
  kwpFormPackage: 'Move the patient product to the new form package',
  scheduleManagement: 'Manage Schedules, slots and appointments for clinical testing',
  schoolContext: 'Language and Application Context for School Orgs',
  splitDownloadLinks: 'Allow split download of files in worklist',
  taskBundlesAndTimedTasks: 'Add task bundles/timed tasks',
  useLogoForMasshead: "Use the organization's logo in their masshead",
  locationManagement: 'Enable location management',
  dunmireLabels: 'Enables requesting labels for dunmire organizations',
  rapidScreening: 'Enables rapid screening features',
  groupOwners: 'Enable ability to assign groups to administrators',
  rapidScreeningSelfAdministered: 'Rapid Screening - Self-administered rapid screening testing',
};
