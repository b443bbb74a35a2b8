import type { RawReference } from '@/fhir';
import type { OrganizationPreference } from '@/vocabulary';

export type WorkflowRole = { id?: string; display?: string; [setting: string]: unknown };

export type TourStatus = 'running' | 'paused' | 'skipped' | 'finished';

/** One user's progress in one guided tour. */
export type UserTour = {
  /** Assigned by the back end when the progress is first saved. */
  id?: string;
  user_id?: string;
  tour_id: string;
  status: TourStatus;
  step: number;
};

/** The signed-in account, as returned by the back end. */
export type UserProfile = {
  userId?: string;
  email?: string;
  roles?: readonly string[];
  /** FHIR resources of the people the account acts for. */
  profiles?: readonly unknown[];
  tours?: readonly UserTour[];
  organizations?: readonly RawReference[];
  workflowRoles?: readonly WorkflowRole[];
  /** Keyed by organisation reference. */
  orgWorkflowRoles?: Record<string, readonly WorkflowRole[]>;
  /** Keyed by organisation reference. */
  organizationPreferences?: Record<string, OrganizationPreference>;
  [member: string]: unknown;
};
