import type { RawQuantity } from '../../fhir';
import type { AnswerKind } from './answerKind';
import { filledFields } from './filledFields';
import { nanToNull } from './nanToNull';
import { toNumber } from './toNumber';
import { unchanged } from './unchanged';

type Typed = string | number | null;

export type QuantityAnswer = { value?: Typed; unit?: string | null };
/** `code` is the unit's. */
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
    // A typed fraction is kept, but not where only whole numbers are allowed.
    return Number.isInteger(number) ? { valueInteger: number } : { valueDecimal: number };
  },
  fromFhir: ({ valueInteger, valueDecimal }) => valueInteger ?? valueDecimal ?? null,
};

const facesScale: AnswerKind = {
  toFhir: (score: number) => ({ valueString: String(score) }),
  fromFhir: ({ valueString }) => toNumber(valueString),
};

const quantity: AnswerKind = {
  toFhir: ({ value, unit }: QuantityAnswer) => {
    const number = toNumber(value);
    return number === null ? null : { valueQuantity: filledFields({ value: number, unit }) };
  },
  fromFhir: ({ valueQuantity }) => valueQuantity ?? null,
};

const codedQuantity: AnswerKind = {
  toFhir: ({ value, code }: CodedQuantityAnswer) => quantity.toFhir({ value, unit: code } as never),
  fromFhir: ({ valueQuantity }): CodedQuantityAnswer | null =>
    valueQuantity ? { value: valueQuantity.value, code: valueQuantity.unit } : null,
};

const bloodPressure: AnswerKind = {
  toFhir: ({ systolic, diastolic }: BloodPressureAnswer) => {
    if (!toNumber(systolic) || !toNumber(diastolic)) return null;
    // Not a number as the standard wants it: stored responses hold the pair as text.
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
