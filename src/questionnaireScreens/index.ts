export { questionnaireBottomNavMessages } from './body/questionnaireBottomNavMessages';
export { ResponseProvider } from './body/ResponseProvider';
export { PageStatusIcon } from './paged/PageStatusIcon';
export { aboveSubmitFooter } from './paged/submitFooterHeight';
export { QuestionRenderer } from './question/QuestionRenderer';
export { QuestionView } from './question/QuestionView';
export { RepeatableQuestion } from './repeatable/RepeatableQuestion';
export { buildNewResponse } from './response/buildNewResponse';
export { buildSavedResponse } from './response/buildSavedResponse';
export { InitFailure } from './response/InitFailure';
export { loadPrefill } from './response/loadPrefill';
export { QuestionnaireResponseScreen } from './response/QuestionnaireResponseScreen';
export type { TaskViewProps } from './response/QuestionnaireResponseView';
export { SubmitFailedDialog } from './response/SubmitFailedDialog';
export { SaveType } from './response/saveType';
export { useTaskQuestionnaireResponse } from './response/useTaskQuestionnaireResponse';
export {
  responseChanged,
  taskClosed,
  touchAnswer,
  validateQuestionnaire,
} from './slice/qnrActions';
export { selectQuestionShapedState } from './slice/qnrSelectors';
export { QNR_FORM_MODEL } from './slice/questionnaireResponseForms';
export { useCheckedPages } from './slice/useCheckedPages';
export { type QuestionnaireViewProps, useQuestionnaireForm } from './slice/useQuestionnaireForm';
export { withQuestionnaireSlices } from './slice/withQuestionnaireSlices';
