import { useMemo } from 'react';
import type { RawQuestionnaire } from '@/fhir';
import { Questionnaire } from '@/questionnaire/engine';
import type { TaskResponseOptions } from './taskResponseOptions';
import { useResponseOfTask } from './useResponseOfTask';
import { useSavedAnswers } from './useSavedAnswers';

/**
 * Returns the questionnaire of a task, the response and a function that saves answers. If the task
 * has no response, a new one is built.
 */
export function useTaskQuestionnaireResponse(options: TaskResponseOptions) {
  const response = useResponseOfTask(options);
  const { reference = '' } = response.questionnaireResponse?.questionnaire ?? {};
  const resource = options.readResource<RawQuestionnaire>(reference);
  const questionnaire = useMemo(() => resource && new Questionnaire(resource), [resource]);
  return { questionnaire, ...response, ...useSavedAnswers(options, questionnaire) };
}
