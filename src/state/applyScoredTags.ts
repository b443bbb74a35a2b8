/*
 * Removes before it adds, so a tag in both lists stays.
 */
import type { Audience, ScoredTags } from './covidAppState';

export function applyScoredTags(audience: Audience, { removed, added }: ScoredTags): Audience {
  return [...audience.filter((tag) => !removed.includes(tag)), ...added];
}
