import { useRef, useState } from 'react';
import { useQueryClient } from '@/core/query';
import { type RawQuestionnaireResponse, TaskStatus } from '@/fhir';
import type { Questionnaire, QuestionnaireState } from '@/questionnaire/engine';
import { appLogger } from '@/vocabulary';
import { buildSavedResponse } from './buildSavedResponse';
import type { SaveType } from './saveType';
import type { TaskResponseOptions } from './taskResponseOptions';

type Submission = { submitLoading: boolean; submitError?: Error };

export function useSavedAnswers(
  { task, updateTask }: TaskResponseOptions,
  questionnaire: Questionnaire | undefined,
) {
  const client = useQueryClient();
  const [submission, setSubmission] = useState<Submission>({ submitLoading: false });
  // True once a submit has begun, so that later answers are not saved. Reset if the submit fails.
  const isClosed = useRef(false);

  const save = (state: QuestionnaireState, saveType: SaveType) => {
    const { reference = '' } = task.questionnaireResponse ?? {};
    const stored = client.readResource<RawQuestionnaireResponse>(reference);
    if (!questionnaire || !stored) throw new Error('The task has no response to save answers in');
    client.writeResource(buildSavedResponse(stored, questionnaire, state, saveType));
  };

  /** Returns whether the answers were saved and, for a submit, whether the task was completed. */
  const handleSubmit = async (state: QuestionnaireState, saveType: SaveType): Promise<boolean> => {
    if (isClosed.current) return false;
    const isSubmit = saveType === 'submit';
    isClosed.current = isSubmit;
    try {
      save(state, saveType);
      if (isSubmit) {
        setSubmission({ submitLoading: true });
        await updateTask({ status: TaskStatus.completed });
        setSubmission({ submitLoading: false });
      }
      return true;
    } catch (cause) {
      appLogger.error(cause, 'Failed to save the answers to a questionnaire');
      isClosed.current = false;
      // A failed auto-save is not shown, because the next save includes the same answers.
      if (isSubmit) {
        const submitError = new Error('Failed to submit the answers', { cause });
        setSubmission({ submitLoading: false, submitError });
      }
      return false;
    }
  };

  return { ...submission, handleSubmit };
}
