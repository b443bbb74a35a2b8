import type { Result } from '@/decision';
import type { Audience } from '@/state';
import { triggeredAudiences } from '../action';

const unknownTier = 'vaccine:screening:unknown';

/** The device's tags with the new tier in the place of the earlier one. */
export function mergeVaccineAudiences(results: readonly Result[], audience: Audience): Audience {
  const decided = [...results.flatMap(({ audiences }) => audiences), unknownTier];
  const triggered = triggeredAudiences(results);
  return [
    ...audience.filter((tag) => !decided.includes(tag)),
    ...(triggered.length > 0 ? triggered : [unknownTier]),
  ];
}
