import { useStore } from 'react-redux';
import { type RootState, withInjectedReducer } from '../../core/store';
import { type TaskViewProps, useTaskQuestionnaireResponse } from '../../questionnaire/screens';
import { InitFailure } from '../../questionnaire/screens/response/InitFailure';
import { SubmitFailedDialog } from '../../questionnaire/screens/response/SubmitFailedDialog';
import { qnrReducer } from '../../questionnaire/screens/state/qnrReducer';
import { selectQuestionShapedState } from '../../questionnaire/screens/state/qnrSelectors';
import {
  QNR_FORM_MODEL,
  questionnaireResponseFormsReducer,
} from '../../questionnaire/screens/state/questionnaireResponseForms';
import { Container, LoadingStatus } from '../../ui';
import { QuestionnaireForm } from './QuestionnaireForm';

const selectState = selectQuestionShapedState(QNR_FORM_MODEL);

function SelfAssessment(props: TaskViewProps) {
  const { questionnaire, questionnaireResponse, handleSubmit, ...progress } =
    useTaskQuestionnaireResponse(props);
  const store = useStore<RootState>();

  if (!questionnaire || !questionnaireResponse) {
    return progress.initError ? <InitFailure retry={progress.retry} /> : <LoadingStatus loading />;
  }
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
}

/** The country edition's self-assessment: all questions of the task in one form. */
export const FormBuilderTaskView = withInjectedReducer(
  { key: 'qnr', reducer: qnrReducer },
  withInjectedReducer(
    { key: 'questionnaireResponse', reducer: questionnaireResponseFormsReducer },
    SelfAssessment,
  ),
);
