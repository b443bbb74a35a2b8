/*
 * Filters the items by audience, draws one by priority, fills its placeholders with the audience's
 * counts and stores the result in state, all during render.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { selectAudience } from '@/state';
import type { FeedItem } from './feedItem';
import { matchesAudience } from './matchesAudience';
import { parseAudienceCounts } from './parseAudienceCounts';
import { prioritizedRandomItem } from './prioritizedRandomItem';
import { templateItem } from './templateItem';

/** Picks a random item for the user's audience, and keeps it when `items` are refetched. */
export function useThankYouItem(items: FeedItem[] | undefined): FeedItem | undefined {
  const audience = useAppSelector(selectAudience);
  const [kept, keep] = useState<FeedItem>();
  // Without this return each render would draw again. The kept item also retains the counts from
  // the moment of the pick.
  if (kept) return kept;
  const matching = items?.filter((item) => matchesAudience(item, audience)) ?? [];
  const picked = templateItem(prioritizedRandomItem(matching), parseAudienceCounts(audience));
  // While items are loading or none matches, nothing is kept, so a later render can still pick.
  if (picked) keep(picked);
  return picked;
}
