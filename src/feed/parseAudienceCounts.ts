import type { Audience } from '@/state';

/**
 * Reads the counters among the tags: "action.X.completed.total:3" is a count of 3 for
 * "action.X.completed.total".
 */
export function parseAudienceCounts(audience: Audience): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const tag of audience) {
    const [, name, digits] = /^(.*):(\d+)/s.exec(tag) ?? [];
    if (name !== undefined && digits) counts[name] = Number(digits);
  }
  return counts;
}
