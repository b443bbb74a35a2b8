import type { RootState } from '@/core/store';

/** The guids of the feed items that the user has opened; every other item is new. */
export const selectReadFeedItems = (root: RootState) => root.get('unread').unreadFeedItems;
