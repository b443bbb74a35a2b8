import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { pickBestFeedItem, useRegionFeed } from '@/feed';
import { selectAudience, selectStatusDateTime } from '@/state';
import { TrelvoWorkStatusCode } from '@/vocabulary';
import { isResultUnjudged } from '../recommendation/isResultUnjudged';

const { red, green } = TrelvoWorkStatusCode;

/** The status that the last check-in gave. Without an item it is unknown. */
export function useStatus() {
  const audience = useAppSelector(selectAudience);
  const statusLastUpdatedAt = useAppSelector(selectStatusDateTime);
  const { data: items, loading, error, refetch } = useRegionFeed('self-check:status');
  const redStatus = audience.includes(red);
  // The URL may name the green result of an earlier check-in, which must not hide a red.
  const resultItems = redStatus ? [] : items;
  const isUnjudged = isResultUnjudged(useRouter().location.search, resultItems, audience);

  // A device that holds both tags must not get the green item's words under a red status.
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
