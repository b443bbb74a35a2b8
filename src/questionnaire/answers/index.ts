export { AnswerConverter } from './answerConverter';
export { buildEmptyAnswer, buildSingleEmptyAnswer } from './buildEmptyAnswer';
export { buildInitialAnswer } from './buildInitialAnswer';
export { buildNonEmptyAnswer, buildSampleAnswer } from './buildSampleAnswer';
export {
  type DatePartsAnswer,
  type DateTimeAnswer,
  FHIR_DATE_FORMAT_YEAR_MONTH,
  type TimeAnswer,
} from './dateKinds';
export type { DiagramAnswer } from './fileKinds';
export { isBlankAnswer, isUnanswered } from './isUnanswered';
export { liveEntries } from './liveEntries';
export { mapToIdValues } from './mapToIdValues';
export type { BloodPressureAnswer, CodedQuantityAnswer, QuantityAnswer } from './numberKinds';
export type { CheckboxAnswer, MedicationSuggestAnswer, OptionAnswer } from './optionKinds';
export { persistentAnswer } from './persistentAnswer';
export type { AddressAnswer, HealthCardAnswer } from './personKinds';
export { type PhoneAnswer, phoneUses } from './phoneKind';
export { readMoment } from './readMoment';
export { zeroPad } from './zeroPad';
