import type { Result } from '@/decision';
import type { Audience } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { judgedAudiences } from '../action';

const { UNKNOWN_VACCINE_TIER } = selfCheckConstants;

/** Replaces the vaccine tier in the device's tags. Returns them unchanged if the rules failed. */
export function mergeVaccineAudiences(results: readonly Result[], audience: Audience): Audience {
  const triggered = judgedAudiences(results);
  if (!triggered) return audience;
  const decided = [...results.flatMap(({ audiences }) => audiences), UNKNOWN_VACCINE_TIER];
  return [
    ...audience.filter((tag) => !decided.includes(tag)),
    ...(triggered.length > 0 ? triggered : [UNKNOWN_VACCINE_TIER]),
  ];
}
