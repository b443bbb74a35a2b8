import { useMemo } from 'react';
import { Questionnaire } from '@/questionnaire/engine';
import type { TaskResponseOptions } from './taskResponseOptions';
import { useResponseOfTask } from './useResponseOfTask';
import { useSavedAnswers } from './useSavedAnswers';

/**
 * Returns the questionnaire of a task, the response and a function that saves answers. If the task
 * has no response, a new one is built.
 */
export function useTaskQuestionnaireResponse(options: TaskResponseOptions) {
  const { questionnaireResource, ...response } = useResponseOfTask(options);
  const questionnaire = useMemo(
    () => questionnaireResource && new Questionnaire(questionnaireResource),
    [questionnaireResource],
  );
  return { questionnaire, ...response, ...useSavedAnswers(options, questionnaire) };
}
