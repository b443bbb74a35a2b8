/*
 * Defines the values for the status, intent and priority of a task, each as a constant object with
 * a union type of the same name derived from it. Lists group the statuses into those that are done
 * and those that can be worked on, and other code tests for membership in them.
 */
import { concept } from './concept';

export const TaskStatus = {
  draft: 'draft',
  requested: 'requested',
  received: 'received',
  accepted: 'accepted',
  rejected: 'rejected',
  ready: 'ready',
  cancelled: 'cancelled',
  inProgress: 'in-progress',
  onHold: 'on-hold',
  failed: 'failed',
  completed: 'completed',
  enteredInError: 'entered-in-error',
} as const;
export type TaskStatus = (typeof TaskStatus)[keyof typeof TaskStatus];

/**
 * Being done says nothing about success, as failed and cancelled tasks count too. Statuses such as
 * `draft`, `received` and `on-hold` are neither in this list nor in the ready one.
 */
export const TaskStatusDone: readonly TaskStatus[] = [
  TaskStatus.completed,
  TaskStatus.cancelled,
  TaskStatus.failed,
  TaskStatus.rejected,
  TaskStatus.enteredInError,
];

/**
 * Broader than `isReady` of TaskWrapper, which rejects a task in progress.
 */
export const TaskStatusReady: readonly TaskStatus[] = [TaskStatus.ready, TaskStatus.inProgress];

/**
 * This is the same array under a second name, so a status added to the ready list is added here as
 * well.
 */
export const defaultEmailStatuses = TaskStatusReady;
export const draftEmailStatuses: readonly TaskStatus[] = [TaskStatus.draft, ...TaskStatusReady];

export const businessStatus = {
  in_progress: concept('in-progress', 'In progress'),
  completed: concept('completed', 'Completed'),
  invite_sent: concept('invite-sent', 'Invite sent'),
  invite_resent: concept('invite-resent', 'Invite resent'),
  deleted: concept('deleted', 'Deleted'),
  update_requested: concept('update-requested', 'Update requested'),
};

export const TaskIntent = { proposal: 'proposal', plan: 'plan', order: 'order' } as const;
export type TaskIntent = (typeof TaskIntent)[keyof typeof TaskIntent];

/**
 * The order of these entries has no meaning. Sorting by urgency uses a separate list in
 * `taskOrder`, so a new priority has to be added there too.
 */
export const TaskPriority = {
  normal: 'normal',
  urgent: 'urgent',
  asap: 'asap',
  stat: 'stat',
} as const;
export type TaskPriority = (typeof TaskPriority)[keyof typeof TaskPriority];
