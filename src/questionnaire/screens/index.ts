export { AnswerConfirmation } from './question/AnswerConfirmation';
export { QuestionView, type QuestionViewProps } from './question/QuestionView';
export { questionSelectors } from './question/questionSelectors';
export type { LoadPatientFacts } from './response/buildNewResponse';
export { QuestionnaireResponseScreen } from './response/QuestionnaireResponseScreen';
export type { TaskViewProps } from './response/QuestionnaireResponseView';
export { SaveType } from './response/saveType';
export type { TaskResponseOptions } from './response/taskResponseOptions';
export { useTaskQuestionnaireResponse } from './response/useTaskQuestionnaireResponse';
