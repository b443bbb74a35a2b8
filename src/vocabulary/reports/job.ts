/*
 * Names the kinds of background job and recognises them with predicates that also accept an absent
 * job. `isOfType` fixes the kind first and takes the job later.
 */
import type { ValueOf } from '../valueOf';

export const JobType = {
  exportAnalytics: 'export_analytics',
  exportPatients: 'export_patients',
  exportReport: 'export_report',
  invitePatients: 'invite_patients',
  bulkRequisitions: 'bulk_requisitions',
  updatePatients: 'update_patients',
} as const;
export type JobType = ValueOf<typeof JobType>;

/** Work that the back end runs in the background. */
export type Job = { type?: string; output?: { result?: { retryId?: string } } };

/**
 * A null job, or one without a type, compares undefined with the kind and gives false.
 */
const isOfType = (type: JobType) => (job?: Job | null) => job?.type === type;
const isBulkRequisitions = isOfType(JobType.bulkRequisitions);

export const Job = {
  isExportPatients: isOfType(JobType.exportPatients),
  isInvitePatients: isOfType(JobType.invitePatients),
  isBulkRequisitions,
  isUpdatePatients: isOfType(JobType.updatePatients),
  // A job of another kind gives undefined even if its output has a retry id.
  getRetryId: (job?: Job | null) =>
    isBulkRequisitions(job) ? job?.output?.result?.retryId : undefined,
};
