/**
 * Defines the codes of care plans and the texts shown for them. Each code object shares its name
 * with a type that is the union of its values, so a new entry extends both at once.
 * CarePlanWrapper uses the display tables for its display getters, with 'Unknown' for a code that
 * has no entry.
 */
export const CarePlanIntent = {
  proposal: 'proposal',
  plan: 'plan',
  order: 'order',
  option: 'option',
} as const;
export type CarePlanIntent = (typeof CarePlanIntent)[keyof typeof CarePlanIntent];

export const CarePlanStatus = {
  draft: 'draft',
  active: 'active',
  suspended: 'suspended',
  completed: 'completed',
  enteredInError: 'entered-in-error',
  cancelled: 'cancelled',
  unknown: 'unknown',
} as const;
export type CarePlanStatus = (typeof CarePlanStatus)[keyof typeof CarePlanStatus];

/**
 * These statuses make `valid` true on a care plan. Suspended, cancelled, entered-in-error and
 * unknown plans are not valid, nor is one without a status.
 */
export const validStatuses: readonly CarePlanStatus[] = [
  CarePlanStatus.draft,
  CarePlanStatus.active,
  CarePlanStatus.completed,
];

export const CarePlanActivityStatus = {
  notStarted: 'not-started',
  scheduled: 'scheduled',
  inProgress: 'in-progress',
  onHold: 'on-hold',
  completed: 'completed',
  cancelled: 'cancelled',
  stopped: 'stopped',
  unknown: 'unknown',
  enteredInError: 'entered-in-error',
} as const;
export type CarePlanActivityStatus =
  (typeof CarePlanActivityStatus)[keyof typeof CarePlanActivityStatus];

export const CarePlanStage = {
  referral: 'referral',
  intake: 'intake',
  preOp: 'pre-op',
  postOp: 'post-op',
  recovery: 'recovery',
  surgery: 'surgery',
  discharge: 'discharge',
} as const;
export type CarePlanStage = (typeof CarePlanStage)[keyof typeof CarePlanStage];

export const CarePlanState = {
  invited: 'invited',
  inProgress: 'in-progress',
  completed: 'completed',
  triage: 'triage',
  schedule: 'schedule',
} as const;
export type CarePlanState = (typeof CarePlanState)[keyof typeof CarePlanState];

/**
 * setActivityAppointmentDate puts the appointment object itself into the activity, not a copy, so
 * changing it in place would alter the activities built from it.
 */
export const activityCodes = {
  milestone: { coding: [{ code: 'com.pellmar.codes.milestone', display: 'Milestone' }] },
  appointment: { coding: [{ code: 'com.pellmar.codes.appointment', display: 'Appointment' }] },
};

/**
 * `Partial` makes a lookup possibly undefined, which forces callers to supply a fallback.
 */
export const statusDisplays: Partial<Record<string, string>> = {
  draft: 'Draft',
  active: 'Active',
  suspended: 'Suspended',
  completed: 'Completed',
  'entered-in-error': 'Entered in error',
  cancelled: 'Cancelled',
};

/**
 * The keys are the stored codes, such as 'pre-op', not the property names of CarePlanStage, such
 * as preOp.
 */
export const stageDisplays: Partial<Record<string, string>> = {
  referral: 'Referral',
  intake: 'Intake',
  'pre-op': 'Pre-Op',
  'post-op': 'Post-Op',
  recovery: 'Recovery',
  surgery: 'Surgery',
  discharge: 'discharge',
};

export const stateDisplays: Partial<Record<string, string>> = {
  invited: 'Invited',
  'in-progress': 'In Progress',
  completed: 'Completed',
  schedule: 'Schedule',
  triage: 'Triage',
};
