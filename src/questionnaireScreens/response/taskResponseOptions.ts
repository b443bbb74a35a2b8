import type { RawTask, Task } from '@/fhir';
import type { LoadPatientFacts } from './buildNewResponse';

export type TaskResponseOptions = {
  /** The device's offline bundle, which keeps the response. */
  bundleId: string;
  task: Task;
  /**
   * Saves changes of the task. When the task is completed, this also scores and reports its
   * answers.
   */
  updateTask: (changes: Partial<RawTask>) => Promise<unknown>;
  loadPatientFacts?: LoadPatientFacts;
};
