/*
 * Maps the question types for numbers and quantities to rows that say how to render and validate
 * them. Plain numbers, quantities and measurements go through `Control`, which connects an input
 * to the form. The coded types render `CodedQuantityInput` directly and differ in their codes and
 * placeholders. Blood pressure and BMI load their components with a dynamic import.
 */
import { Control } from '@/core/forms';
import {
  type CodeOption,
  codeOfOption,
  DOSE_OPTIONS,
  DURATION_OPTIONS,
  FREQUENCY_OPTIONS,
} from '@/questionnaire/model';
import { numberValidators } from '@/questionnaire/validators';
import type { InputProps } from '../inputProps';
import type { InputRow, InputRows } from '../inputRow';
import { onDemand } from '../onDemand';
import { sanitizeCodeOptions } from '../sanitizeCodeOptions';
import { CodedQuantityInput } from './CodedQuantityInput';
import { codeMessages } from './codeMessages';
import { HeightInput } from './HeightInput';
import { NumericUnitInput } from './NumericUnitInput';
import { QuantityInput } from './QuantityInput';
import { quantityMessages } from './quantityMessages';
import { TemperatureInput } from './TemperatureInput';
import { WeightInput } from './WeightInput';

/**
 * Has no validators of its own; `integer` and `decimal` add theirs by spreading it.
 */
const number: InputRow = {
  render: (props) => <Control component={NumericUnitInput} {...props} />,
  isTyped: true,
};

const validators = numberValidators.quantity;

const quantity: InputRow = {
  render: (props) => <Control component={QuantityInput} {...props} />,
  isTyped: true,
  validators,
};

/**
 * The type of `Input` is that of `WeightInput`, so the height and temperature inputs have to
 * accept the same props. `name` repeats the model because `WithUnits` needs the path to show the
 * errors of the answer.
 */
const measured = (Input: typeof WeightInput): InputRow => ({
  // `Input` has its own select for the unit, so the question's `unit` is not shown.
  render: ({ unit, ...props }) => <Control component={Input} {...props} name={props.model} />,
  isTyped: true,
  validators,
  showsOwnMessages: true,
});

/** The default codes that the question allows, with translated labels. */
const codesOf = (defaults: readonly CodeOption[], { options, model }: InputProps) =>
  sanitizeCodeOptions(defaults, options, model).map(({ code, display }) => ({
    code,
    display: codeMessages[code] ?? display,
  }));

/**
 * `unit` and `quantity` share one row, so a change to it affects both types.
 */
export const quantityRows: InputRows = {
  integer: { ...number, validators: numberValidators.integer },
  decimal: { ...number, validators: numberValidators.decimal },
  quantity,
  unit: quantity,
  height: measured(HeightInput),
  weight: measured(WeightInput),
  temperature: measured(TemperatureInput),
  frequency: {
    // The codes are worked out from the question's options at every render.
    render: (props) => (
      <CodedQuantityInput
        {...props}
        codeOptions={codesOf(FREQUENCY_OPTIONS, props)}
        valuePlaceholder={quantityMessages.numberOfTimes}
        codePlaceholder={quantityMessages.frequency}
      />
    ),
    showsOwnMessages: true,
  },
  dose: {
    // Passes no placeholders, unlike the other coded rows.
    render: (props) => <CodedQuantityInput {...props} codeOptions={codesOf(DOSE_OPTIONS, props)} />,
    showsOwnMessages: true,
  },
  duration: {
    // The number and the select both get the name "duration".
    render: (props) => (
      <CodedQuantityInput
        {...props}
        codeOptions={codesOf(DURATION_OPTIONS, props)}
        valuePlaceholder={quantityMessages.duration}
        codePlaceholder={quantityMessages.duration}
      />
    ),
    showsOwnMessages: true,
  },
  customDuration: {
    // The placeholders come before the spreads, so the props can replace them. `codeOptions` comes
    // last and wins over them. The codes are the question's own, without defaults, so a question
    // without options gets an empty list.
    render: (props) => (
      <CodedQuantityInput
        valuePlaceholder={quantityMessages.numberOfTimes}
        codePlaceholder={quantityMessages.frequency}
        {...props.controlProps}
        {...props}
        codeOptions={(props.options ?? []).map((option) => {
          // An option without a display text is labelled with its code.
          const code = codeOfOption(option) ?? '';
          return { code, display: option.display ?? code };
        })}
      />
    ),
    showsOwnMessages: true,
  },
  bloodPressure: onDemand(
    () => import('./BloodPressureInput'),
    ({ BloodPressureInput }, props) => <BloodPressureInput {...props} />,
    { isTyped: true, showsOwnMessages: true },
  ),
  BMI: onDemand(
    () => import('./BmiDisplay'),
    ({ BmiDisplay }, props) => <BmiDisplay {...props} />,
  ),
};
