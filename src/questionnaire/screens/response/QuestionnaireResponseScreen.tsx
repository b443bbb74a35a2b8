/*
 * Wraps the view of a task's questionnaire in two injected reducers, `qnr` outside and
 * `questionnaireResponse` inside, around the component whose hook supplies further props.
 */
import { withInjectedReducer } from '../../../core/store';
import { qnrReducer } from '../state/qnrReducer';
import { questionnaireResponseFormsReducer } from '../state/questionnaireResponseForms';
import { QuestionnaireResponseView, type TaskViewProps } from './QuestionnaireResponseView';
import { useTaskQuestionnaireResponse } from './useTaskQuestionnaireResponse';

function TaskQuestionnaire(props: TaskViewProps) {
  // The hook's result is spread last, so it wins over a prop of the same name.
  return <QuestionnaireResponseView {...props} {...useTaskQuestionnaireResponse(props)} />;
}

/** Where a person answers the questionnaire of a task. */
export const QuestionnaireResponseScreen = withInjectedReducer(
  { key: 'qnr', reducer: qnrReducer },
  withInjectedReducer(
    { key: 'questionnaireResponse', reducer: questionnaireResponseFormsReducer },
    TaskQuestionnaire,
  ),
);
