export { buildActionTask } from './buildActionTask';
export { isAnswerOf } from './isAnswerOf';
export { selectOpenAction } from './openAction';
export { PlanActionScreen } from './PlanActionScreen';
export { planModules } from './planModules';
export { reportQuestionnaireResponse } from './reportQuestionnaireResponse';
export { runTaskDecisionSupport } from './runTaskDecisionSupport';
export { judgedAudiences } from './scoreTags';
