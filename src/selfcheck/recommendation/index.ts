export { pickAdvice, type SubmittedCheck } from './checkResult';
export { missingAdviceMessages } from './recommendationMessages';
export { useAdviceStatus } from './useAdviceStatus';
export { useCheckResult } from './useCheckResult';
