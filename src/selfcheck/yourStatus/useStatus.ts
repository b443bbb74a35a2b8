import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useRegionFeed } from '@/feed';
import { selectAudience, selectStatusDateTime } from '@/state';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { isResultUnjudged } from '../recommendation/isResultUnjudged';

const { red, green } = TrelvoWorkStatusCode;

/** Returns the last check-in's risk status. An undefined `statusItem` means an unknown status. */
export function useStatus() {
  const audience = useAppSelector(selectAudience);
  const statusLastUpdatedAt = useAppSelector(selectStatusDateTime);
  const { data: items, loading, error, refetch } = useRegionFeed('self-check:status');
  const redStatus = audience.includes(red);
  // The URL may still contain an earlier check-in's green tag, which must not hide a red status.
  const resultItems = redStatus ? [] : items;
  const isUnjudged = isResultUnjudged(useRouter().location.search, resultItems, audience);

  // If the device has both tags, a red status must not show the text of the green item.
  const tags = redStatus ? audience.filter((tag) => tag !== green) : audience;
  const statusItem = isUnjudged && !redStatus ? undefined : pickBestFeedItem(items, tags);
  return {
    status: { statusItem, redStatus, statusLastUpdatedAt },
    isUnjudged,
    isLoading: loading && !statusItem,
    hasFailed: !loading && !statusItem && Boolean(error),
    refetch,
  };
}
