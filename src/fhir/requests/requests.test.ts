/*
 * Checks the category getters, requisition id and self-collection steps of ProcedureRequest, and
 * the status display and validity of ReferralRequest. The tests build their objects in memory and
 * share only constants, so their order doesn't matter.
 */
import { expect, test } from 'vitest';
import { ProcedureRequest, ReferralRequest } from '..';

const { onsitePcr, vscB2bObserved, vscB2bUnobserved } = ProcedureRequest.ProcedureRequestCategory;
const pdf = { reference: 'DocumentReference/d1' };

// Each `kinds` triple lists isPcr, isObservedVsc and isUnobservedVsc in that order. An order
// without a category is expected to count as PCR.
test.each([
  { category: undefined, kinds: [true, false, false] },
  { category: onsitePcr, kinds: [true, false, false] },
  { category: vscB2bObserved, kinds: [false, true, false] },
  { category: vscB2bUnobserved, kinds: [false, false, true] },
])('isPcr and the self-collection getters match category $category.text', ({ category, kinds }) => {
  const order = ProcedureRequest.buildTessikProcedureRequest(
    'Patient/p',
    'Organization/o',
    'R1',
    pdf,
    '2021-03-01',
    category,
  );
  expect([order.isPcr, order.isObservedVsc, order.isUnobservedVsc]).toEqual(kinds);
  expect(order.isSelfCollectionRequest).toBe(!kinds[0]);
  expect(order.resource).toMatchObject({
    code: { coding: [{ code: 'RUDIR19' }] },
    requisition: { value: 'R1' },
    supportingInfo: [pdf],
  });
});

test('requisitionOrderId is also stored as an identifier, but read from the requisition', () => {
  const order = new ProcedureRequest({});
  order.requisitionOrderId = 'R1';
  // The second write must replace the stored identifier, not add another.
  order.requisitionOrderId = 'R2';
  const { identifier } = order.resource;
  expect(identifier?.map(({ value }) => value)).toEqual(['R2']);
  expect(order.requisitionOrderId).toBe('R2');
  // With the identifier but no requisition, the getter gives an empty string.
  expect(new ProcedureRequest({ identifier }).requisitionOrderId).toBe('');
});

test('addCollectionStatus records each step of a self-collection only once', () => {
  const order = new ProcedureRequest({});
  order.addCollectionStatus('kit-ordered', 'Monday');
  order.addCollectionStatus('kit-received', 'Tuesday');
  // The repeated step is ignored, so the occurrence stays 'Monday'.
  order.addCollectionStatus('kit-ordered', 'Friday');
  expect(ProcedureRequest.getSelfCollectionStatusOccurrence(order, 'kit-ordered')).toBe('Monday');
  order.removeCollectionStatus('kit-ordered');
  expect(ProcedureRequest.getSelfCollectionStatus(order.resource)).toEqual(['kit-received']);
  // 'shipment-booked' was never added, so this also covers removing an absent step.
  order.removeCollectionStatus(['kit-received', 'shipment-booked']);
  expect(ProcedureRequest.hasStartedSelfCollection(order.resource)).toBe(false);
});

// 'active' has no display text of its own, so the raw status is shown.
test.each([
  { status: 'draft', display: 'New', valid: true },
  { status: 'active', display: 'active', valid: true },
  { status: 'cancelled', display: 'Declined', valid: false },
])('a referral in status $status shows as $display', ({ status, display, valid }) => {
  const referral = new ReferralRequest({ status });
  expect([referral.statusDisplay, referral.valid]).toEqual([display, valid]);
});
