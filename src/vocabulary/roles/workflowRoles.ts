/*
 * Builds the codings of the workflow roles and translates between a role's code and its legacy
 * key. The two mapping functions search `WORKFLOW_ROLE_OLD_MAPPINGS` alone, so a code from
 * `WORKFLOW_ROLE_MAPPINGS` gives undefined.
 */
import { roleCoding } from './roleCoding';

/**
 * Expects the bare id; one that already had the prefix would get it twice.
 */
const workflowRole = (id: string, display: string) => roleCoding(`WorkflowRole/${id}`, display);

/** The id of the role, without the "WorkflowRole/" with which a reference begins. */
export const WORKFLOW_ROLE_CONTACT_TRACER = '461590f5-2bbe-421f-a69e-a7b9f33aa707';

/**
 * Holds bare ids, while the codings have prefixed codes, so a code must lose its prefix before it
 * is looked up here.
 */
export const DEVELOPER_INVITE_ONLY_WORKFLOW_ROLES: readonly string[] = [
  WORKFLOW_ROLE_CONTACT_TRACER,
];

export const WORKFLOW_ROLE_MAPPINGS = {
  organizationAdmin: workflowRole('467e15c8-d2c6-44ed-8d23-59fe98099fa0', 'Organization Admin'),
  organizationViewer: workflowRole('301f3a73-4acc-43b6-84c0-8b4015c3ca30', 'Organization Viewer'),
  contactTracingCoordinator: workflowRole(
    WORKFLOW_ROLE_CONTACT_TRACER,
    'Contact Tracing Coordinator',
  ),
  rapidScreeningCoordinator: workflowRole(
    '747f304c-e470-4cfc-ac78-93d3da2a1462',
    'Rapid Screening Coordinator',
  ),
  setupAdmin: workflowRole('03706f33-301f-458f-be8d-c3a686077f9e', 'Setup Administrator'),
  testCoordinator: workflowRole('dfea1b62-7498-4f8a-8894-93fd49efbce0', 'Test Coordinator'),
  staffAdmin: workflowRole('47c8fffe-88b5-4640-987f-22fef06782c8', 'Staff Admin'),
  studentAdmin: workflowRole('3e717edd-d520-4d51-b808-1c298ec77708', 'Student Admin'),
  organizationCoordinator: workflowRole(
    '4da8f29d-f78f-4105-b800-747bc6e7afa3',
    'Organization Coordinator',
  ),
} as const;

/** Workflow roles by their legacy key, which they had before they became resources. */
export const WORKFLOW_ROLE_OLD_MAPPINGS = {
  doctor: workflowRole('2d64c05c-d168-46fb-82e2-82b70fb8040b', 'Doctor'),
  'ent-clerk': workflowRole('367d098b-c7b0-442f-ae0e-b289aa35dc41', 'ENT Clerk'),
  'eras-admin-staff': workflowRole('a40954c0-a01b-4911-9c79-c409639a9b4c', 'ERAS Admin'),
  moa: workflowRole('f256ef9c-221d-4eaa-97c3-df32e3ec3cb5', 'MOA'),
  'pac-clerk': workflowRole('c304e660-88b4-436a-b202-eb8d12398e8c', 'PAC Clerk'),
  'drim-navigator': workflowRole('8bfcd162-8d6b-4223-8062-607647ff71b3', 'DRIM Navigator'),
} as const;

/**
 * The code must have its prefix: 'WorkflowRole/f256ef9c-221d-4eaa-97c3-df32e3ec3cb5' gives 'moa',
 * but the id alone gives undefined.
 */
export function mapToOldRoleCode(workflowRoleCode: string | undefined): string | undefined {
  const mappings = Object.entries(WORKFLOW_ROLE_OLD_MAPPINGS);
  return mappings.find(([, { code }]) => code === workflowRoleCode)?.[0];
}

/** Returns the code of a legacy key, or the legacy key of a code. */
export function bidirectionalMapWorkflowRole(role: string | undefined): string | undefined {
  // The two directions cannot clash, since no legacy key begins with 'WorkflowRole/'.
  const mappings = Object.entries(WORKFLOW_ROLE_OLD_MAPPINGS);
  // For 'moa' the key is found and its code returned. A code matches no key, so `?.` cuts the left
  // side short to undefined and `??` turns to the reverse search. A role unknown to both gives
  // undefined, not the input.
  return mappings.find(([key]) => key === role)?.[1].code ?? mapToOldRoleCode(role);
}
