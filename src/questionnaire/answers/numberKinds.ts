import type { RawAnswer, RawQuantity } from '@/fhir';
import type { AnswerKind } from './answerKind';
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
};

const integer: AnswerKind = {
  toFhir: (typed: Typed) => {
    const number = toNumber(typed);
    if (number === null) return null;
    // FHIR allows only whole numbers in valueInteger, so a typed fraction goes into valueDecimal.
    return Number.isInteger(number) ? { valueInteger: number } : { valueDecimal: number };
  },
  fromFhir: ({ valueInteger, valueDecimal }) => valueInteger ?? valueDecimal ?? null,
};

const facesScale: AnswerKind = {
  toFhir: (score: number) => ({ valueString: String(score) }),
  fromFhir: ({ valueString }) => toNumber(valueString),
};

function quantityAnswer(typed: unknown, unit: string | null | undefined): RawAnswer | null {
  const value = toNumber(typed);
  return value === null ? null : { valueQuantity: filledFields({ value, unit }) };
}

const quantity: AnswerKind = {
  toFhir: ({ value, unit }: QuantityAnswer) => quantityAnswer(value, unit),
  fromFhir: ({ valueQuantity }) => valueQuantity ?? null,
};

const codedQuantity: AnswerKind = {
  toFhir: ({ value, code }: CodedQuantityAnswer) => quantityAnswer(value, code),
  fromFhir: ({ valueQuantity }): CodedQuantityAnswer | null =>
    valueQuantity ? { value: valueQuantity.value, code: valueQuantity.unit } : null,
};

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
};

export const numberKinds = {
  integer,
  painScale: integer,
  numericSlider: integer,
  rating: integer,
  sfps: facesScale,
  decimal,
  quantity,
  unit: quantity,
  buttonizedCounter: quantity,
  dose: codedQuantity,
  frequency: codedQuantity,
  duration: codedQuantity,
  customDuration: codedQuantity,
  temperature: codedQuantity,
  height: codedQuantity,
  weight: codedQuantity,
  bloodPressure,
  BMI: unchanged('valueQuantity'),
};
