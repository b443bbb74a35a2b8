import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useRegionFeed } from '@/feed';
import { type Audience, selectAudience, selectStatusDateTime } from '@/state';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { missingAdviceMessages } from '../recommendation/recommendationMessages';
import { useCheckResult } from '../recommendation/useCheckResult';

const { red, green } = TrelvoWorkStatusCode;

/** If a person has both tags, a red status must not show the text of the green item. */
const withoutDoubt = (audience: Audience) =>
  audience.includes(red) ? audience.filter((tag) => tag !== green) : audience;

/**
 * Returns the user's risk status. An undefined `statusItem` means an unknown status. After a
 * check-in for somebody else there is only `otherAdvice`, the item with the advice for that person.
 */
export function useStatus() {
  const result = useCheckResult();
  const { isOwn } = result;
  const ownAudience = useAppSelector(selectAudience);
  const statusLastUpdatedAt = useAppSelector(selectStatusDateTime);
  const { data: items, loading, error, refetch } = useRegionFeed('self-check:status');
  const redStatus = isOwn && ownAudience.includes(red);

  const scoredAudience = result.status === 'scored' ? result.audience : undefined;
  // A red status remains, even if the last check-in could not be scored.
  const audience = redStatus ? ownAudience : scoredAudience;
  const item = audience && pickBestFeedItem(items, withoutDoubt(audience));
  return {
    isOwn,
    status: { statusItem: isOwn ? item : undefined, redStatus, statusLastUpdatedAt },
    otherAdvice: isOwn ? undefined : item,
    /** Why the last check-in has no result. */
    notice: result.status === 'scored' ? undefined : missingAdviceMessages[result.status],
    isLoading: loading && !item,
    hasFailed: !loading && !item && Boolean(error),
    refetch,
  };
}
