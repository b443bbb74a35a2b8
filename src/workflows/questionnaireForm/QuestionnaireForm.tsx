import { styled } from '@mui/material/styles';
import { useMemo } from 'react';
import { joinPath } from '@/core/forms';
import { useAppDispatch } from '@/core/store';
import type { Questionnaire } from '@/questionnaire/engine';
import {
  type QuestionnaireViewProps,
  ResponseProvider,
  useCheckedPages,
  useQuestionnaireForm,
  validateQuestionnaire,
} from '@/questionnaireScreens';
import { appCommonMessages, Button } from '@/ui';
import { FormBuilderProvider } from '../formBuilder/FormBuilderProvider';
import { FormQuestions } from '../formBuilder/FormQuestions';
import { IncompleteAlert } from '../formBuilder/IncompleteAlert';
import { FormSection } from './FormSection';
import { questionsFromItems } from './questionFromItem';

const Footer = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(2, 4),
}));

type Props = QuestionnaireViewProps & {
  /** Called when all answers are valid. The answers are in the store. */
  onSubmit: () => void;
};

/** Shows all questions of a questionnaire in one form, which the form builder renders. */
export function QuestionnaireForm({ onSubmit, ...view }: Props) {
  const { questionnaire, form } = view;
  const { isLoading } = useQuestionnaireForm(view);
  // Memoized, because a field registers its validations again when its question object changes.
  const questions = useMemo(() => toSections(questionnaire), [questionnaire]);
  const dispatch = useAppDispatch();
  const checkPages = useCheckedPages(form);
  if (isLoading) return null;

  const findInvalid = () => {
    // Puts the engine's errors into the form, where `IncompleteAlert` and the fields read them.
    dispatch(validateQuestionnaire(form));
    const invalid = checkPages().flatMap(({ errorQuestions }) => errorQuestions);
    return invalid.map(({ linkId }) => joinPath(form, linkId));
  };
  return (
    <FormBuilderProvider
      model={form}
      data={{ questionnaire }}
      findInvalid={findInvalid}
      onSubmit={onSubmit}
    >
      <ResponseProvider form={form}>
        <FormQuestions questions={questions} />
      </ResponseProvider>
      <Footer>
        <IncompleteAlert />
        <Button.Primary type="submit" text={appCommonMessages.submit} centered />
      </Footer>
    </FormBuilderProvider>
  );
}

const toSections = ({ groups }: Questionnaire) =>
  questionsFromItems(groups).map((question) =>
    question.subQuestions ? { ...question, View: FormSection } : question,
  );
