import type { Result } from '@/decision';
import type { Audience } from '@/state';
import { selfCheckConstants } from '@/vocabulary';
import { triggeredAudiences } from '../action';

const { UNKNOWN_VACCINE_TIER } = selfCheckConstants;

/** The device's tags with the new tier in the place of the earlier one. */
export function mergeVaccineAudiences(results: readonly Result[], audience: Audience): Audience {
  const decided = [...results.flatMap(({ audiences }) => audiences), UNKNOWN_VACCINE_TIER];
  const triggered = triggeredAudiences(results);
  return [
    ...audience.filter((tag) => !decided.includes(tag)),
    ...(triggered.length > 0 ? triggered : [UNKNOWN_VACCINE_TIER]),
  ];
}
