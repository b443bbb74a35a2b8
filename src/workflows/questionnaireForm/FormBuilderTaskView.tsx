import { QuestionnaireResponseScreen, type TaskViewProps } from '../../questionnaire/screens';

/** The country edition's self-assessment: all questions of the task on one calm page. */
export function FormBuilderTaskView(props: TaskViewProps) {
  return <QuestionnaireResponseScreen {...props} forceView="singlePage" />;
}
