import type { InputType } from './inputTypes';

/**
 * True for input types that always take several answers, false for those that never do. Input types
 * that are not listed may do either.
 */
export const canBeRepeating: Readonly<Partial<Record<InputType, boolean>>> = {
  checkbox: true,
  'open-checkbox': true,
  'open-choice': true,
  display: false,
  summary: false,
  group: false,
  linked: false,
  BMI: false,
  customDuration: false,
  radio: false,
  durationCountdown: false,
};
