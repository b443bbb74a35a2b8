/*
 * Chooses the label and suffix under which a result is shown. Failed results get no suffix, even
 * if they have a score.
 */
import { roundTo } from '../rules/roundTo';
import type { RawResult } from './result';

/** A result for people to read: "Risk" with "2.35/10". */
export function formatDSResult(result: RawResult): { label?: string; suffix?: string } {
  const { name, display, failedAt, outputType, score, precision = 0, maxScore, output } = result;
  const label = display || name;
  if (failedAt) return { label };
  if (outputType === 'label') return { label, suffix: output };
  if (outputType !== 'score' || score === undefined || !Number.isFinite(score)) return { label };

  // `toFixed` pads the rounded score: 2.5 with precision 2 and maxScore 10 gives "2.50/10".
  const suffix = roundTo(score, precision).toFixed(precision);
  return { label, suffix: maxScore === undefined ? suffix : `${suffix}/${maxScore}` };
}
