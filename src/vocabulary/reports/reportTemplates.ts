/*
 * Describes for each report template its columns and export settings, and says which template
 * needs a permission check. The string value of a template is the key into both tables. The
 * definitions grow from `history`: `deidentifiedHistory` turns on `anonymize`, and `aggregates`
 * builds on that in turn, so a change to a default in `history` reaches each template that does
 * not override it.
 */
import { HEALTH_MINISTRY_NAME } from '../deployment';
import type { OrganizationPreference } from '../organizations/organizationPreference';
import type { ValueOf } from '../valueOf';
import { buildRapidScreeningReportHeader, dunmireReportHeader } from './csvHeaders';
import { RapidScreeningAggrExportColumn } from './exportColumns';

export const DunMireReportTemplate = { TESTING_HISTORY: 'Testing History' } as const;
export type DunMireReportTemplate = ValueOf<typeof DunMireReportTemplate>;

/**
 * These values are keys of the definitions, so they must differ from one another, the imported
 * ministry name included. Of two equal keys, the later definition would replace the earlier.
 */
export const RapidScreeningReportTemplate = {
  SCREENING_HISTORY_DEIDENTIFIED: 'Screening History De-identified',
  SCREENING_HISTORY_IDENTIFIABLE: 'Screening History Identifiable',
  AGGERGATES: 'Aggregates',
  NATIONAL_HEALTH_MINISTRY: HEALTH_MINISTRY_NAME,
  EV_RAPID_DATA_COLLECTION: 'EV Rapid Testing Data Collection',
} as const;
export type RapidScreeningReportTemplate = ValueOf<typeof RapidScreeningReportTemplate>;

type ReportTemplate = DunMireReportTemplate | RapidScreeningReportTemplate;
type Column = { key: string; label: string };

type ReportDefinition = {
  anonymize: boolean;
  onlyScreened: boolean;
  exportAggregations: boolean;
  headers: Column[];
  /**
   * Set by `aggregates` alone; the history definitions leave it out.
   */
  aggrHeaders?: Column[];
  includeGroups: boolean;
  excludeBookedAppts: boolean;
  runForEachSite: boolean;
};

/**
 * The order of the keys becomes the order of the columns: `{ testType: 'Test Type' }` gives `[{
 * key: 'testType', label: 'Test Type' }]`. A key made only of digits would move to the front,
 * because JavaScript lists such keys first.
 */
const columns = (header: Record<string, string>): Column[] =>
  Object.entries(header).map(([key, label]) => ({ key, label }));

const history = (header: Record<string, string>): ReportDefinition => ({
  anonymize: false,
  onlyScreened: true,
  exportAggregations: false,
  headers: columns(header),
  includeGroups: true,
  excludeBookedAppts: false,
  runForEachSite: false,
});

/**
 * `aggregates` copies this object shallowly, so three definitions share one `headers` array, which
 * must not be changed in place.
 */
const deidentifiedHistory = { ...history(buildRapidScreeningReportHeader()), anonymize: true };

/**
 * The given columns go into `aggrHeaders`, while `headers` keeps the columns of the de-identified
 * history, so the definition carries both sets.
 */
const aggregates = (header: Record<string, string>): ReportDefinition => ({
  ...deidentifiedHistory,
  exportAggregations: true,
  aggrHeaders: columns(header),
  runForEachSite: true,
});

/**
 * Overrides must follow the spread. In the ministry's entry, flags placed before it would fall
 * back to the values from `history`, and `anonymize` would be false.
 */
export const REPORT_TEMPLATE_DEFINITIONS: Readonly<Record<ReportTemplate, ReportDefinition>> = {
  [DunMireReportTemplate.TESTING_HISTORY]: history(dunmireReportHeader),
  [RapidScreeningReportTemplate.SCREENING_HISTORY_DEIDENTIFIED]: deidentifiedHistory,
  [RapidScreeningReportTemplate.SCREENING_HISTORY_IDENTIFIABLE]: history(
    buildRapidScreeningReportHeader(false),
  ),
  [RapidScreeningReportTemplate.AGGERGATES]: aggregates(RapidScreeningAggrExportColumn),
  [RapidScreeningReportTemplate.NATIONAL_HEALTH_MINISTRY]: {
    ...history({
      anonymizedId: 'anonymized_unique_id_individual',
      covidTestType: 'screen_type',
      covidTestResult: 'screen_result',
      covidTestDate: 'screen_date',
      pcrTestDate: 'pcr_test-date',
      pcrTestResult: 'pcr_test_result',
      locationPostalCode: 'postal_code',
      company: 'company',
    }),
    anonymize: true,
    includeGroups: false,
    excludeBookedAppts: true,
  },
  [RapidScreeningReportTemplate.EV_RAPID_DATA_COLLECTION]: aggregates({
    dateRange: 'Reporting Period',
    companyName: 'Company Name',
    companyType: 'Company Type',
    contactInformation: 'Contact Information',
    userGroup: 'User Group',
    testType: 'Test Type',
    siteLocation: 'Site',
    totalScreeningKits: 'Number of Tests Received (cumulative)',
    allTimeTotalScreens: 'Number of Tests Used (cumulative)',
    description: 'Description',
    usage: 'Usage Of Test',
    postiveScreens: 'Number Of Positive Tests',
    cumulativePostiveScreens: 'Number of positive tests (cumulative)',
    cumulativePositiveScreenPositivePCR: 'Number of positive tests confirmed by PCR (cumulative)',
  }),
};

type PermissionCheck = (
  preferences: OrganizationPreference | undefined,
  hasPermission: boolean,
) => boolean;

/** A template without an entry needs no permission. */
export const REPORT_TEMPLATE_REQUIRED_PERMISSIONS: Partial<
  Record<ReportTemplate, PermissionCheck>
> = {
  // Both conditions must hold. If the preferences or their `trelVoConfig` are absent, the
  // comparison is with undefined and the answer is false, whatever `hasPermission` says.
  [RapidScreeningReportTemplate.SCREENING_HISTORY_IDENTIFIABLE]: (preferences, hasPermission) =>
    preferences?.trelVoConfig?.exportPatientData === true && hasPermission,
};
