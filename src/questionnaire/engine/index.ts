export { buildQuestionnaireResponse } from './buildQuestionnaireResponse';
export { buildState } from './buildState';
export {
  buildTaskQuestionnaireResponse,
  type ResponseSource,
} from './buildTaskQuestionnaireResponse';
export { getEnableWhenQuery } from './enableWhen';
export { buildEnableWhenAnswers } from './enableWhenAnswers';
export { isEnabled } from './isEnabled';
export { percentComplete } from './percentComplete';
export { Questionnaire } from './questionnaire';
export type { ByLinkId, QuestionnaireState } from './questionnaireState';
export { buildFakeAnswerMetadata, buildInitialAnswers, buildSampleAnswers } from './sampleAnswers';
export { mergeState, sliceState } from './stateParts';
export { subset } from './subset';
