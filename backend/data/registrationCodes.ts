/*
 * Sample data for members who join an organization with a code, and builders for the observations
 * that record what they chose. A registration code points to categories by number, and
 * `categoryReference` turns a category into the reference that an observation stores as its code.
 * The ids therefore have to agree across the lists.
 */
import type { Resource } from '../searchReply';
import { harbourSchools, northgateMining } from './organizations';

/**
 * A category without `parent_id` is a group, such as "Site". Members choose from the categories
 * whose `parent_id` is the id of the group.
 */
type OrganizationCategory = {
  id: number;
  organizationId: string;
  parent_id?: number;
  label: string;
  enabled: boolean;
};

/**
 * `categoryIds` refers to `organizationCategories` by id: `NORTH1` carries 12, the night shift.
 * The list is empty for a code that brings no category.
 */
type RegistrationCode = { code: string; organizationId: string; categoryIds: number[] };

/**
 * Arguments are positional, so a disabled category must also pass its parent, as "Old quarry"
 * does. A group leaves `parent_id` undefined.
 */
const atNorthgate = (id: number, label: string, parent_id?: number, enabled = true) => ({
  id,
  organizationId: northgateMining.id,
  parent_id,
  label,
  enabled,
});

/**
 * A group may come after its members, as "Shift" does, so resolve parents by id and not by
 * position.
 */
export const organizationCategories: OrganizationCategory[] = [
  atNorthgate(10, 'Site'),
  atNorthgate(21, 'North pit', 10),
  atNorthgate(22, 'Processing plant', 10),
  atNorthgate(23, 'Old quarry', 10, false),
  atNorthgate(11, 'Day shift', 9),
  atNorthgate(12, 'Night shift', 9),
  atNorthgate(9, 'Shift'),
];

export const registrationCodes: RegistrationCode[] = [
  { code: 'NORTH1', organizationId: northgateMining.id, categoryIds: [12] },
  { code: 'NORTH2', organizationId: northgateMining.id, categoryIds: [21] },
  { code: 'HARBOUR1', organizationId: harbourSchools.id, categoryIds: [] },
];

/**
 * Category 11 gives `TrelvoCategory/11` with the label "Day shift".
 */
export function categoryReference({ id, label }: Pick<OrganizationCategory, 'id' | 'label'>) {
  return { reference: `TrelvoCategory/${id}`, display: label };
}

export function categoryObservation(
  id: string,
  patientId: string,
  category: Pick<OrganizationCategory, 'id' | 'label'>,
): Resource {
  // The reference serves as the code of the value, so the category id can be read back from the
  // observation.
  const { reference, display } = categoryReference(category);
  return {
    resourceType: 'Observation',
    id,
    status: 'final',
    subject: { reference: `Patient/${patientId}` },
    valueCodeableConcept: { coding: [{ code: reference, display }], text: display },
  };
}

export function occupationObservation(id: string, patientId: string, occupation: object): Resource {
  return {
    resourceType: 'Observation',
    id,
    status: 'final',
    subject: { reference: `Patient/${patientId}` },
    code: { coding: [{ code: 'occupation', display: 'Occupation' }] },
    valueCodeableConcept: occupation,
  };
}

/**
 * Ids and labels are written out again here and have to match categories 11 and 22 above.
 */
export const memberObservations = [
  categoryObservation('member-shift', 'member-northgate', { id: 11, label: 'Day shift' }),
  categoryObservation('member-site', 'member-northgate', { id: 22, label: 'Processing plant' }),
];
