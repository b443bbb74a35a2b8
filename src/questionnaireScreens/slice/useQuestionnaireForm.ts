import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { selectNetworkConnected } from '@/core/appState';
import { type FieldPath, formActions } from '@/core/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RawQuestionnaireResponse } from '@/fhir';
import { preloadInputs } from '@/inputs';
import { buildState, type Questionnaire } from '@/questionnaire/engine';
import { setQuestionnaireResponseData, validateQuestionnaire } from './qnrActions';
import { selectQuestionnaireResponseId } from './qnrSelectors';
import type { AnswerMetadataMap, QnrEntry } from './qnrSlice';

/** The props that every presentation of a questionnaire has in common. */
export type QuestionnaireViewProps = {
  /** Only the groups of this questionnaire are shown as pages, counted and checked. */
  questionnaire: Questionnaire;
  /**
   * Path of the form in the store. It is also the key of the questionnaire's data in the `qnr`
   * slice.
   */
  form: FieldPath;
  /** What is answered so far. */
  response: RawQuestionnaireResponse;
};

type Props = QuestionnaireViewProps & Pick<QnrEntry, 'dslResults'>;

/**
 * Loads the response into the form before the browser paints, unless the form has it already. The
 * answers stay in the form when the component unmounts, so that it can continue with them.
 */
export function useQuestionnaireForm(props: Props): { isLoading: boolean } {
  const { form, response } = props;
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectQuestionnaireResponseId(form)) !== response.id;

  useInputCode(props.questionnaire);

  const load = useEffectEvent(() => {
    if (!isLoading) return;
    const { questionnaire, dslResults } = props;
    const { answers, metadata } = buildState(questionnaire.questions, response, {
      dslResults,
      persistent: true,
    });
    dispatch(
      setQuestionnaireResponseData(form, {
        questionnaire,
        qnrResponseId: response.id,
        metadata: metadata as AnswerMetadataMap,
        dslResults,
        subject: response.subject,
      }),
    );
    dispatch(formActions.load(form, answers));
    dispatch(validateQuestionnaire(form));
  });

  // After a save the form can have newer answers than `response`, so load only when the id changes.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the id stands for the response.
  useLayoutEffect(load, [form, response.id]);

  return { isLoading };
}

/**
 * Loads the code of all inputs early, because the device may be offline when the person reaches a
 * later page.
 */
function useInputCode(questionnaire: Questionnaire): void {
  const isConnected = useAppSelector(selectNetworkConnected());
  useEffect(() => {
    // Not while offline: browsers cache a failed import and would never retry it.
    if (isConnected) void preloadInputs([...questionnaire.questions.values()]);
  }, [isConnected, questionnaire]);
}
