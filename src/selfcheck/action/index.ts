export { buildActionTask } from './buildActionTask';
export { PlanActionScreen } from './PlanActionScreen';
export { planModules } from './planModules';
export { reportQuestionnaireResponse } from './reportQuestionnaireResponse';
export { judgedAudiences } from './resultAudiences';
export { runTaskDecisionSupport } from './runTaskDecisionSupport';
