/*
 * Defines the actions that change the context in which the user acts. Choosing an organisation or
 * a workflow role also attaches an identify report, which `analyticsTracker` sends on.
 */
import { type RawReference, Reference } from '@/fhir';
import type { UserProfile, WorkflowRole } from '../appState';

export const ELEVATE_PERMISSIONS = 'app/APP_CONTEXT/ELEVATE_PERMISSIONS';
export const PERMISSIONS_ELEVATED = 'app/APP_CONTEXT/PERMISSIONS_ELEVATED';
export const SET_TASK = 'app/APP_CONTEXT/SET_TASK';
export const SET_ORGANIZATION = 'app/APP_CONTEXT/SET_ORGANIZATION';
export const SET_WORKFLOW_ROLE = 'app/APP_CONTEXT/SET_WORKFLOW_ROLE';

/**
 * Leaves out the user id, so the traits are sent without one.
 */
const identify = (traits: object) => ({
  analytics: { eventType: 'identify', eventPayload: { traits } },
});

/**
 * `role` may stay undefined here; the saga that handles the action fills in 'staff'.
 */
export function elevatePermissions(reason: string, role?: string) {
  return { type: ELEVATE_PERMISSIONS, reason, role } as const;
}

export function permissionsElevated() {
  return { type: PERMISSIONS_ELEVATED } as const;
}

export function setTask(taskId: string) {
  return { type: SET_TASK, taskId } as const;
}

/**
 * The profile travels with the action because the reducer needs it to check which workflow roles
 * are allowed at the new organisation.
 */
export function setOrganization(organization: RawReference, profile: UserProfile) {
  const meta = identify({ organization: Reference.getReferenceUriString(organization) });
  return { type: SET_ORGANIZATION, organization, profile, meta } as const;
}

export function setWorkflowRole(workflowRole: WorkflowRole | undefined, profile: UserProfile) {
  const meta = identify({ workflowRole: workflowRole?.display?.toLowerCase() });
  return { type: SET_WORKFLOW_ROLE, workflowRole, profile, meta } as const;
}
