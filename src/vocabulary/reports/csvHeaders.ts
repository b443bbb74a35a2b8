// Each header maps a column id to its title in the CSV file, in the order of the columns.

export const defaultHeader = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'email',
  selfAssessment: 'selfAssessment',
  statusLastUpdated: 'statusLastUpdated',
} as const;

/**
 * A title can differ from its id: `phoneNumber` stands under 'telephone' and `address` under
 * 'addressLine1'.
 */
export const carnWellHeader = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'email',
  phoneNumber: 'telephone',
  address: 'addressLine1',
  gender: 'gender',
  birthDate: 'birthDate',
  phn: 'phn',
  employeeId: 'employeeId',
  solvanePatientId: 'solvanePatientId',
} as const;

export const jzcHeader = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'email',
  phoneNumber: 'telephone',
  gender: 'gender',
  birthDate: 'birthDate',
  employeeId: 'employeeId',
  roleType: 'roleType',
  preferredContact: 'preferredContact',
} as const;

export const rapidScreeningHeader = {
  firstName: 'givenName',
  lastName: 'familyName',
  email: 'email',
  phoneNumber: 'telephone',
  gender: 'gender',
  birthDate: 'birthDate',
  employeeId: 'employeeId',
  phn: 'phn',
  phnProvince: 'phnProvince',
} as const;

export const carnwellTestResultsHeader = {
  testId: 'testId',
  collectionDate: 'lastCollectionDate',
  testDate: 'lastRequisitionDate',
  selfAssessment: 'selfAssessment',
  testResult: 'testResult',
  testComments: 'testComments',
  scheduleName: 'scheduleName',
  locationName: 'locationName',
  slotStart: 'slotStart',
  slotEnd: 'slotEnd',
} as const;

/**
 * The word `testDate` is a title here but an id in `carnwellTestResultsHeader`, where its title is
 * 'lastRequisitionDate'.
 */
export const covidTestResultsHeader = {
  covidTestResult: 'latestTestResult',
  covidTestType: 'testType',
  covidTestDate: 'testDate',
} as const;

/**
 * The spread comes last so that `employeeId` is the first column, ahead of the five default ones.
 */
export const enterpriseHeader = { employeeId: 'employeeId', ...defaultHeader } as const;

export const universityOfQuellwoodHeader = { qWelID: 'qWelId', ...defaultHeader } as const;

/**
 * Ten patient columns, then ten for the test. The two headers share no key; a shared one would
 * keep its first position but take the later title.
 */
export const dunmireReportHeader = { ...carnWellHeader, ...carnwellTestResultsHeader } as const;

/**
 * Leaves out the names unless the caller passes `false`, so a call without an argument gives the
 * de-identified columns.
 */
export function buildRapidScreeningReportHeader(isDeidentified = true): Record<string, string> {
  // When `isDeidentified` is true, the last spread is of `false`, which adds nothing. Otherwise
  // the names become the last two columns, titled 'firstName' and 'lastName' and not 'givenName'
  // and 'familyName' as in the import headers.
  return {
    ...covidTestResultsHeader,
    gender: 'gender',
    selfAssessment: 'selfAssessment',
    scheduleName: 'scheduleName',
    locationName: 'locationName',
    slotStart: 'slotStart',
    slotEnd: 'slotEnd',
    consent: 'consent',
    appointmentStatus: 'appointmentStatus',
    checkInTime: 'checkInTime',
    checkOutTime: 'checkOutTime',
    reportedBy: 'reportedBy',
    ...(!isDeidentified && { firstName: 'firstName', lastName: 'lastName' }),
  };
}
