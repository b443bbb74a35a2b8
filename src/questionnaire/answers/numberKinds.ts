import type { RawAnswer, RawCoding, RawQuantity } from '@/fhir';
import {
  type CodeOption,
  codeOfOption,
  DOSE_OPTIONS,
  DURATION_OPTIONS,
  FREQUENCY_OPTIONS,
  faceScores,
  listedCodes,
  type QuestionItem,
  scaleRanges,
} from '../model';
import { type AnswerKind, showsAll } from './answerKind';
import { filledFields } from './filledFields';
import { nanToNull } from './nanToNull';
import { toNumber } from './toNumber';
import { unchanged } from './unchanged';

type Typed = string | number | null;

export type QuantityAnswer = { value?: Typed; unit?: string | null };
/** `code` is the code of the unit. */
export type CodedQuantityAnswer = { value?: Typed; code?: string | null };
export type BloodPressureAnswer = { systolic?: Typed; diastolic?: Typed };

const decimal: AnswerKind = {
  toFhir: (typed: Typed) => {
    const valueDecimal = toNumber(typed);
    return valueDecimal === null ? null : { valueDecimal };
  },
  fromFhir: ({ valueDecimal }) => valueDecimal ?? null,
  isShown: showsAll,
};

const integer: AnswerKind = {
  toFhir: (typed: Typed) => {
    const number = toNumber(typed);
    if (number === null) return null;
    // FHIR allows only whole numbers in valueInteger, so a typed fraction goes into valueDecimal.
    return Number.isInteger(number) ? { valueInteger: number } : { valueDecimal: number };
  },
  fromFhir: ({ valueInteger, valueDecimal }) => valueInteger ?? valueDecimal ?? null,
  isShown: showsAll,
};

type Scale = { min: number; max: number; step?: number };

/** A number on a scale, which can show only its own steps. */
const onScale = (scaleOf: (question: QuestionItem) => Scale): AnswerKind => ({
  ...integer,
  isShown: (value: number, question) => {
    const { min, max, step = 1 } = scaleOf(question);
    return value >= min && value <= max && (value - min) % step === 0;
  },
});

// A setting of 0 counts as missing, as it does for the slider itself.
const numericSlider = onScale((question) => ({
  min: question.numericSliderMin || scaleRanges.numericSlider.min,
  max: question.numericSliderMax || scaleRanges.numericSlider.max,
  step: question.numericSliderStep || undefined,
}));

const facesScale: AnswerKind = {
  toFhir: (score: number) => ({ valueString: String(score) }),
  fromFhir: ({ valueString }) => toNumber(valueString),
  isShown: (score: number) => Object.values<number>(faceScores).includes(score),
};

function quantityAnswer(typed: unknown, unit: string | null | undefined): RawAnswer | null {
  const value = toNumber(typed);
  return value === null ? null : { valueQuantity: filledFields({ value, unit }) };
}

const quantity: AnswerKind = {
  toFhir: ({ value, unit }: QuantityAnswer) => quantityAnswer(value, unit),
  fromFhir: ({ valueQuantity }) => valueQuantity ?? null,
  // The input shows the unit of the question, not that of the answer.
  isShown: ({ value, unit }: QuantityAnswer, question) =>
    toNumber(value) !== null && (unit || undefined) === (question.unit?.code || undefined),
};

/** A number whose unit is one of the codes that the question offers. */
const codedQuantity = (codesOf: (question: QuestionItem) => readonly unknown[]): AnswerKind => ({
  toFhir: ({ value, code }: CodedQuantityAnswer) => quantityAnswer(value, code),
  fromFhir: ({ valueQuantity }): CodedQuantityAnswer | null =>
    valueQuantity ? { value: valueQuantity.value, code: valueQuantity.unit } : null,
  isShown: ({ value, code }: CodedQuantityAnswer, question) =>
    toNumber(value) !== null && codesOf(question).includes(code),
});

/** The number may also lack its unit, which the input then shows as not chosen. */
const withUnitList = (unitsOf: (question: QuestionItem) => readonly RawCoding[]) =>
  codedQuantity((question) => [...unitsOf(question).map(codeOfOption), undefined]);

const withDefaultUnits = (defaults: readonly CodeOption[]) =>
  withUnitList(({ options }) => listedCodes(defaults, options));

const bloodPressure: AnswerKind = {
  toFhir: (typed: BloodPressureAnswer) => {
    const systolic = toNumber(typed.systolic);
    const diastolic = toNumber(typed.diastolic);
    if (!systolic || !diastolic) return null;
    // FHIR requires a number in `value`, but existing responses have a string: "120/80".
    const value: unknown = `${systolic}/${diastolic}`;
    return { valueQuantity: { value, unit: 'mmHg' } as RawQuantity };
  },
  fromFhir: ({ valueQuantity }): BloodPressureAnswer | null => {
    const pair: unknown = valueQuantity?.value;
    if (typeof pair !== 'string' || !pair) return null;
    const [systolic, diastolic] = pair.split('/').map(nanToNull);
    return { systolic, diastolic };
  },
  isShown: showsAll,
};

export const numberKinds = {
  integer,
  painScale: onScale(() => scaleRanges.painScale),
  numericSlider,
  rating: onScale(() => scaleRanges.rating),
  sfps: facesScale,
  decimal,
  quantity,
  unit: quantity,
  buttonizedCounter: quantity,
  dose: withDefaultUnits(DOSE_OPTIONS),
  frequency: withDefaultUnits(FREQUENCY_OPTIONS),
  duration: withDefaultUnits(DURATION_OPTIONS),
  customDuration: withUnitList(({ options = [] }) => options),
  temperature: codedQuantity(() => ['C', 'F']),
  // Stored in these units, whatever unit the input shows.
  height: codedQuantity(() => ['cm']),
  weight: codedQuantity(() => ['kg']),
  bloodPressure,
  // The input shows what it computes from height and weight.
  BMI: unchanged('valueQuantity', () => false),
};
