import type { RawTask, Task } from '@/fhir';
import type { LoadPatientFacts } from './buildNewResponse';

export type TaskResponseOptions = {
  /** The device's offline bundle, which keeps the response. */
  bundleId: string;
  task: Task;
  /** Stores changes of the task; the answers to a completed one are scored and reported there. */
  updateTask: (changes: Partial<RawTask>) => Promise<unknown>;
  loadPatientFacts?: LoadPatientFacts;
};
