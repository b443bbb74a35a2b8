import { useAppSelector, useAppStore } from '@/core/store';
import { TaskStatus } from '@/fhir';
import type { Questionnaire, QuestionnaireState } from '@/questionnaire/engine';
import { appLogger } from '@/vocabulary';
import { responseChanged } from '../slice/qnrActions';
import { selectTaskResponse } from '../slice/qnrSelectors';
import type { TaskResponse } from '../slice/qnrSlice';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';
import { buildSavedResponse } from './buildSavedResponse';
import type { SaveType } from './saveType';
import type { TaskResponseOptions } from './taskResponseOptions';

export function useSavedAnswers(
  { task, updateTask }: TaskResponseOptions,
  questionnaire: Questionnaire | undefined,
) {
  const store = useAppStore();
  const select = selectTaskResponse(QNR_FORM_MODEL, task.id);
  const { submitLoading = false, submitError } = useAppSelector(select) ?? {};

  const change = (changes: Partial<TaskResponse>) =>
    store.dispatch(responseChanged(QNR_FORM_MODEL, task.id, changes));

  /**
   * Returns whether the answers were saved and, for a submit, whether the task was completed. A
   * submit continues if the component is removed, and the next one shows its progress.
   */
  const handleSubmit = async (state: QuestionnaireState, saveType: SaveType): Promise<boolean> => {
    const current = select(store.getState());
    if (current?.submitLoading) return false;
    const isSubmit = saveType === 'submit';
    try {
      if (!questionnaire || !current) throw new Error('The task has no response for the answers');
      const response = buildSavedResponse(current.response, questionnaire, state, saveType);
      change({ response, submitLoading: isSubmit, submitError: undefined });
      if (isSubmit) await updateTask({ status: TaskStatus.completed }, response);
      return true;
    } catch (cause) {
      appLogger.error(cause, 'Failed to save the answers to a questionnaire');
      // A failed auto-save is not shown, because the next save includes the same answers.
      if (isSubmit) {
        const error = new Error('Failed to submit the answers', { cause });
        change({ submitLoading: false, submitError: error });
      }
      return false;
    }
  };

  return { submitLoading, submitError, handleSubmit };
}
