import { useMemo } from 'react';
import { Questionnaire } from '@/questionnaire/engine';
import type { TaskResponseOptions } from './taskResponseOptions';
import { useResponseOfTask } from './useResponseOfTask';
import { useSavedAnswers } from './useSavedAnswers';

/** The response to a task's questionnaire, made when there is none, and the way to save answers. */
export function useTaskQuestionnaireResponse(options: TaskResponseOptions) {
  const { questionnaireResource, ...response } = useResponseOfTask(options);
  const questionnaire = useMemo(
    () => questionnaireResource && new Questionnaire(questionnaireResource),
    [questionnaireResource],
  );
  return { questionnaire, ...response, ...useSavedAnswers(options, questionnaire) };
}
