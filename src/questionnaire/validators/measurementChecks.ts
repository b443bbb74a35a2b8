/*
 * Tests blood pressure, height, weight and temperature against fixed limits. An empty value passes
 * the limit tests, because other rules demand an answer.
 */
import { isNotEmpty } from './text';

export const CELSIUS_CODE = 'C';
export const FAHRENHEIT_CODE = 'F';

type Measured = { value?: unknown; code?: string } | null | undefined;
type Pressures = { systolic?: unknown; diastolic?: unknown } | null | undefined;

/**
 * Both limits are excluded, so a diastolic pressure of 20 or 150 fails. Text that is no number
 * becomes NaN and fails too.
 */
const isBetween = (above: number, value: unknown, below: number) =>
  Number(value) > above && Number(value) < below;

export function checkDiastolic(pressure: unknown): boolean {
  return !isNotEmpty(pressure) || isBetween(20, pressure, 150);
}

export function checkSystolic(pressure: unknown): boolean {
  return !isNotEmpty(pressure) || isBetween(60, pressure, 250);
}

/**
 * A systolic value alone breaks this rule. Its key in `typeValidators` does not start with
 * "required", so it also holds for optional answers.
 */
export const checkDiastolicGiven = (pressures: Pressures) =>
  !pressures?.systolic || pressures.diastolic;

export const checkSystolicGiven = (pressures: Pressures) =>
  !pressures?.diastolic || pressures.systolic;

/** The value is always in centimetres, whatever unit the input shows. */
export function checkHeight(height: Measured): boolean {
  const centimetres = height?.value;
  return !isNotEmpty(centimetres) || (Number(centimetres) > 10 && Number(centimetres) <= 300);
}

/** The value is always in kilograms. The `number` validator rejects text that is no number. */
export function checkWeight(weight: Measured): boolean {
  const kilograms = weight?.value;
  // The negated comparisons let NaN pass, so that such text breaks only the `number` rule.
  return !isNotEmpty(kilograms) || !(Number(kilograms) <= 0 || Number(kilograms) > 500);
}

export function checkHumanTemperature(temperature: Measured): boolean {
  const { value, code } = temperature ?? {};
  if (!isNotEmpty(value)) return true;
  if (code === CELSIUS_CODE) return !(Number(value) <= 0 || Number(value) > 50);
  // 32 and 122 °F equal 0 and 50 °C, so both units have the same limits, with the lower one
  // excluded.
  if (code === FAHRENHEIT_CODE) return !(Number(value) <= 32 || Number(value) > 122);
  return true;
}
