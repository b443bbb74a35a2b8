import type { Audience } from '@/state';

/** The counters among the tags: "action.X.completed.total:3" gives 3 for the text before ":". */
export function parseAudienceCounts(audience: Audience): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const tag of audience) {
    const [, name, digits] = /^(.*):(\d+)/s.exec(tag) ?? [];
    if (name !== undefined && digits) counts[name] = Number(digits);
  }
  return counts;
}
