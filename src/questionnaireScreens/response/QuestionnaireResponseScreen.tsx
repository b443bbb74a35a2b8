import { withQuestionnaireSlices } from '../slice/withQuestionnaireSlices';
import { QuestionnaireResponseView, type TaskViewProps } from './QuestionnaireResponseView';
import { useTaskQuestionnaireResponse } from './useTaskQuestionnaireResponse';

/** Where a person answers the questionnaire of a task. */
export const QuestionnaireResponseScreen = withQuestionnaireSlices((props: TaskViewProps) => (
  <QuestionnaireResponseView {...props} {...useTaskQuestionnaireResponse(props)} />
));
