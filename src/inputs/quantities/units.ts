/*
 * Units that the height, weight and temperature inputs offer. The keys are the values that the
 * select reports, and their order is the order of its options.
 */
import { quantityMessages as messages } from './quantityMessages';

// `code` is the label in the select for the unit, and `unit` the placeholder of the number input.

export const heightUnits = {
  ftIn: {
    code: { value: 'ft/in', message: messages.ftInCode },
    unit: { value: 'feet/inches', message: messages.ftInUnit },
  },
  cm: {
    code: { value: 'cm', message: messages.cmCode },
    unit: { value: 'centimeters', message: messages.cmUnit },
  },
} as const;

/**
 * `WeightInput` looks up its conversions by these keys, so a new unit needs an entry there too.
 */
export const weightUnits = {
  lbs: {
    code: { value: 'lbs', message: messages.lbsCode },
    unit: { value: 'pounds', message: messages.lbsUnit },
  },
  kg: {
    code: { value: 'kg', message: messages.kgCode },
    unit: { value: 'kilograms', message: messages.kgUnit },
  },
} as const;

/**
 * The chosen key is remembered on the device, so renaming one affects stored choices.
 */
export const temperatureUnits = {
  C: {
    code: { value: 'C', message: messages.celsiusCode },
    unit: { value: 'celsius', message: messages.celsiusUnit },
  },
  F: {
    code: { value: 'F', message: messages.fahrenheitCode },
    unit: { value: 'fahrenheit', message: messages.fahrenheitUnit },
  },
} as const;
