import type { RawQuestionnaireResponse, RawTask, Task } from '@/fhir';
import type { LoadPatientFacts, ReadResource } from './buildNewResponse';

export type TaskResponseOptions = {
  task: Task;
  readResource: ReadResource;
  /**
   * Saves changes of the task. When the task is completed, this also stores, scores and reports the
   * response.
   */
  updateTask: (changes: Partial<RawTask>, response?: RawQuestionnaireResponse) => Promise<unknown>;
  loadPatientFacts?: LoadPatientFacts;
};
