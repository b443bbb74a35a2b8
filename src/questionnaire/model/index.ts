export { canBeRepeating } from './canBeRepeating';
export { codeOfOption } from './codeOfOption';
export { customInputShapes } from './customInputShapes';
export {
  getQuestionnaireItemType,
  type InputType,
  InputTypes,
  MobileSupportedTypes,
} from './inputTypes';
export { isEmptyAnswer } from './isEmptyAnswer';
export { ItemControlTypes } from './itemControls';
export { QuestionnaireItemTypes } from './itemTypes';
export { flexibleFilter, flexibleForEach, type KeyedValues, toJS } from './keyedValues';
export { listedCodes } from './listedCodes';
export {
  CONTACT_RELATIONSHIP_OPTIONS,
  type CodeOption,
  DOSE_OPTIONS,
  DURATION_OPTIONS,
  FREQUENCY_OPTIONS,
  PROCEDURE_ANXIETY_PROBLEM_OPTIONS,
  PROCEDURE_PHYSICAL_PROBLEM_OPTIONS,
  PROCEDURE_PROBLEM_OPTIONS,
} from './optionLists';
export { type ProcedureType, procedureTypeOf } from './procedureTypeOf';
export { type AnswerMetadata, QuestionItem } from './questionItem';
export { faceScores, scaleRanges } from './scaleRanges';
export { trimPhn } from './trimPhn';
export { getQuestionnaireAnswerType, getQuestionnaireValueType } from './valueFields';
