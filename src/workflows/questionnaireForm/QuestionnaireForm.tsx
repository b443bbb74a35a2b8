import { useMemo } from 'react';
import type { Questionnaire } from '../../questionnaire/engine';
import {
  type QuestionnaireViewProps,
  useQuestionnaireForm,
} from '../../questionnaire/screens/state/useQuestionnaireForm';
import { appCommonMessages, Button } from '../../ui';
import { FormBuilderProvider } from '../formBuilder/FormBuilderProvider';
import { FormQuestions } from '../formBuilder/FormQuestions';
import { FormSection } from './FormSection';
import { questionsFromItems } from './questionFromItem';

type Props = QuestionnaireViewProps & {
  /** Called once every answer is complete; the store holds them. */
  onSubmit: () => void;
};

/** A whole questionnaire as one declarative form. */
export function QuestionnaireForm({ onSubmit, ...view }: Props) {
  const { questionnaire, form } = view;
  const { isLoading } = useQuestionnaireForm(view);
  // The fields register their checks anew for other questions.
  const questions = useMemo(() => toSections(questionnaire), [questionnaire]);
  if (isLoading) return null;
  return (
    <FormBuilderProvider model={form} data={{ questionnaire }} onSubmit={onSubmit}>
      <FormQuestions questions={questions} />
      <Button.Primary type="submit" text={appCommonMessages.submit} centered />
    </FormBuilderProvider>
  );
}

const toSections = ({ groups }: Questionnaire) =>
  questionsFromItems(groups).map((question) =>
    question.subQuestions ? { ...question, View: FormSection } : question,
  );
