/*
 * Decides which questions appear in the chart and turns their answers into numbers. Choices become
 * severity levels, and temperatures are brought to the unit of their row and rounded, so that the
 * values of one row can be compared.
 */
import { celsiusToFahrenheit, fahrenheitToCelsius } from '@/inputs';
import { codeOfOption } from '@/questionnaire/model';
import { SeverityLevel, SymptomChartType } from './symptomRow';

/** The answer to a severity or a temperature question. */
export type SymptomAnswer = { code?: string; display?: string; value?: number | string | null };

export function isChartedQuestion(type: string | undefined, inputType: string): boolean {
  if (type === 'choice') return inputType === 'radio';
  return type === 'quantity' && inputType === 'temperature';
}

/**
 * Tells only choices from the rest, so it fits questions that `isChartedQuestion` has accepted.
 */
export function chartTypeForQuestion(type: string | undefined): SymptomChartType {
  return type === 'choice' ? SymptomChartType.symptomSeverity : SymptomChartType.disjointLine;
}

const levels = new Map<string, number>(Object.entries(SeverityLevel));

/** Returns the severity level, or the temperature converted to `rowUnit`. */
export function symptomValue(
  type: string | undefined,
  inputType: string,
  answer: SymptomAnswer | null | undefined,
  rowUnit: string | undefined,
): number | undefined {
  const { code, value } = answer ?? {};
  // An answer without a code counts as "none", level 0. An unknown code gives undefined instead.
  if (type === 'choice') return levels.get(codeOfOption(answer ?? {}) ?? 'none');
  if (!isChartedQuestion(type, inputType)) return undefined;
  // Converts only when both units are known and differ; otherwise the number is kept as entered.
  if (rowUnit === 'F' && code === 'C') return roundToHundredths(celsiusToFahrenheit(value));
  if (rowUnit === 'C' && code === 'F') return roundToHundredths(fahrenheitToCelsius(value));
  return roundToHundredths(value);
}

/** Returns undefined for zero, which means that there is no reading. */
export function roundToHundredths(value: SymptomAnswer['value']): number | undefined {
  // 36.666 becomes 3666.6, then 3667, then 36.67. Null counts as zero, and text that isn't a
  // number gives NaN; both end as undefined.
  return Math.round(100 * (Number(value) + Number.EPSILON)) / 100 || undefined;
}
