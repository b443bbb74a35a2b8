import { updatesSince, useRegionFeed } from '@/feed';

/** The region's updates of the last month, newest first. */
export const useUpdates = () => useRegionFeed('updates', { minDate: updatesSince() });
