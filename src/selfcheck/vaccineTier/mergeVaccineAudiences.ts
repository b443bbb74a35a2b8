import type { Result } from '@/decision';
import type { Audience } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { judgedAudiences } from '../action';

const { UNKNOWN_VACCINE_TIER } = selfCheckConstants;

/** The device's tags with the new tier in the place of the earlier one, which failed rules leave. */
export function mergeVaccineAudiences(results: readonly Result[], audience: Audience): Audience {
  const triggered = judgedAudiences(results);
  if (!triggered) return audience;
  const decided = [...results.flatMap(({ audiences }) => audiences), UNKNOWN_VACCINE_TIER];
  return [
    ...audience.filter((tag) => !decided.includes(tag)),
    ...(triggered.length > 0 ? triggered : [UNKNOWN_VACCINE_TIER]),
  ];
}
