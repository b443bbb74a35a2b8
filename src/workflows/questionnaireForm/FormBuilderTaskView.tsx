/*
 * Loads a task's questionnaire and response, shows them as one form, and leaves the view through
 * `props.back` once the answers are submitted.
 */
import { useAppStore } from '@/core/store';
import {
  InitFailure,
  QNR_FORM_MODEL,
  SubmitFailedDialog,
  selectQuestionShapedState,
  type TaskViewProps,
  useTaskQuestionnaireResponse,
  withQuestionnaireSlices,
} from '@/questionnaireScreens';
import { Container, LoadingStatus } from '@/ui';
import { QuestionnaireForm } from './QuestionnaireForm';

const selectState = selectQuestionShapedState(QNR_FORM_MODEL);

/** The country edition's self-assessment: all questions of the task in one form. */
export const FormBuilderTaskView = withQuestionnaireSlices((props: TaskViewProps) => {
  const { questionnaire, questionnaireResponse, handleSubmit, ...progress } =
    useTaskQuestionnaireResponse(props);
  // The store is read at submit time instead of being subscribed to, so typing an answer does not
  // render this view again.
  const store = useAppStore();

  if (!questionnaire || !questionnaireResponse) {
    return progress.initError ? <InitFailure retry={progress.retry} /> : <LoadingStatus loading />;
  }
  // Also serves as the dialog's retry, so a second try sends the answers as they are then. A falsy
  // result keeps the form open.
  const submit = async () => {
    if (await handleSubmit(selectState(store.getState()), 'submit')) props.back();
  };
  return (
    <Container.Basic>
      <LoadingStatus loading={progress.submitLoading} />
      {progress.submitError && <SubmitFailedDialog error={progress.submitError} retry={submit} />}
      <QuestionnaireForm
        questionnaire={questionnaire}
        response={questionnaireResponse}
        form={QNR_FORM_MODEL}
        onSubmit={submit}
      />
    </Container.Basic>
  );
});
