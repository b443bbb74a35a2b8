/*
 * Pins down the results of small lookup helpers from the vocabulary index, covering roles,
 * invitation tokens, laboratories, family relationships, industries, report templates, jobs and
 * worklist pages. The tests share no state and can run in any order. Many pair an input that
 * matches with a similar one that must not.
 */
import { expect, test } from 'vitest';
import {
  bidirectionalMapWorkflowRole,
  CaregiverRelationship,
  getTessikLocations,
  Industries,
  isAdminStaff,
  isTrelvoInviteIndividualToken,
  Job,
  mapToOldRoleCode,
  REPORT_TEMPLATE_DEFINITIONS,
  REPORT_TEMPLATE_REQUIRED_PERMISSIONS,
  WORKFLOW_ROLE_MAPPINGS,
  WorklistUiConfig,
} from '.';

test('legacy roles map to workflow roles and back', () => {
  const moa = 'WorkflowRole/f256ef9c-221d-4eaa-97c3-df32e3ec3cb5';
  const { code } = WORKFLOW_ROLE_MAPPINGS.organizationAdmin;
  // One function translates both ways, and a code outside the legacy mapping gives undefined
  // instead of being passed through.
  expect(['moa', moa, code].map(bidirectionalMapWorkflowRole)).toEqual([moa, 'moa', undefined]);
  expect(mapToOldRoleCode('moa')).toBeUndefined();
  expect(['admin-staff', 'doctor', 'developer'].map(isAdminStaff)).toEqual([true, true, false]);
});

test('an invitation token is recognised by its exact type', () => {
  // The first two differ only in the case of one letter; null must give false and not throw.
  const payloads = [{ type: 'Trelvo-inviteIndividual' }, { type: 'trelvo-inviteIndividual' }, null];
  expect(payloads.map(isTrelvoInviteIndividualToken)).toEqual([true, false, false]);
});

test('the mock laboratory is offered everywhere but in production', () => {
  expect(getTessikLocations().at(-1)?.code).toBe('mock');
  expect(getTessikLocations('production').map(({ code }) => code)).toEqual(['ev', 'au']);
});

// `gender` belongs to the person being described, not to the relative: a female with an uncle is
// his niece. Without a gender the result is the combined code.
test.each([
  { code: 'child', gender: 'male', inverse: 'parent' },
  { code: 'uncle', gender: 'female', inverse: 'niece' },
  { code: 'aunt', gender: 'male', inverse: 'nephew' },
  { code: 'aunt', gender: undefined, inverse: 'nephew-niece' },
])('getInverse: a $gender person is the $inverse of their $code', ({ code, gender, inverse }) => {
  expect(CaregiverRelationship.getInverse({ code }, { gender }).code).toBe(inverse);
});

// 'nephew' is a possible result but not a valid input, so results cannot always be passed back in.
test.each([{ code: 'nephew' }, {}, null])('getInverse refuses %j', (relationship) => {
  expect(() => CaregiverRelationship.getInverse(relationship)).toThrow(
    'Invalid relationship provided',
  );
});

test('Industries.getByCode matches only a whole code', () => {
  expect(Industries.getByCode('31-33')?.classTitle).toBe('Manufacturing');
  // '31' falls within the range '31-33', but codes are compared as text, not as ranges.
  expect(Industries.getByCode('31')).toBeUndefined();
  // The set counts distinct codes, so a duplicate entry would not raise the number.
  expect(new Set(Industries.all().map(({ code }) => code)).size).toBe(122);
});

test('only anonymised reports omit names, and the report with names needs a permission', () => {
  for (const { anonymize, headers } of Object.values(REPORT_TEMPLATE_DEFINITIONS)) {
    // This checks both directions: anonymised reports must lack the column, and the others must
    // have it.
    expect(headers.some(({ key }) => key === 'lastName')).toBe(!anonymize);
  }
  const isAllowed = REPORT_TEMPLATE_REQUIRED_PERMISSIONS['Screening History Identifiable'];
  const exporting = { trelVoConfig: { exportPatientData: true } };
  // Both the organisation's setting and the second argument must be true; an empty configuration
  // refuses.
  expect(isAllowed?.(exporting, true)).toBe(true);
  expect(isAllowed?.(exporting, false)).toBe(false);
  expect(isAllowed?.({}, true)).toBe(false);
});

test('only a job of bulk requisitions has a retry id', () => {
  const output = { result: { retryId: 'r1' } };
  // The same output is used twice, so only the job type can explain the different results.
  expect(Job.getRetryId({ type: 'bulk_requisitions', output })).toBe('r1');
  expect(Job.getRetryId({ type: 'export_report', output })).toBeUndefined();
});

test('getSummaryPages adds the audience’s name unless the audience has its own pages', () => {
  const config = { summaryPages: [{ code: 'all' }], clinicianSummaryPages: ['chart'] };
  expect(WorklistUiConfig.getSummaryPages(config, 'clinician')).toEqual(['chart']);
  // No pages are set for patients, so the shared codes are used with 'patient' appended. Without a
  // configuration, the list stays empty.
  expect(WorklistUiConfig.getSummaryPages(config, 'patient')).toEqual(['all', 'patient']);
  expect(WorklistUiConfig.getSummaryPages()).toEqual([]);
});
