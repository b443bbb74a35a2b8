import type { InputType } from './inputTypes';

/** Input types that always or never take several answers. The others may do either. */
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
