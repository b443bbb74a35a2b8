/** Guids of the feed items that were opened. */
type UnreadFeedState = { unreadFeedItems: readonly string[] };

type FeedItemEvent = { type: 'markFeedItemUnread' | 'markFeedItemRead'; guid: string };

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface takes rows from other files
  interface RootSlices {
    unread: UnreadFeedState;
  }
}

export function unreadFeedReducer(
  slice: UnreadFeedState = { unreadFeedItems: [] },
  { type, guid }: FeedItemEvent,
): UnreadFeedState {
  const { unreadFeedItems } = slice;
  switch (type) {
    case 'markFeedItemUnread':
      return { ...slice, unreadFeedItems: [...unreadFeedItems, guid] };
    case 'markFeedItemRead':
      return { ...slice, unreadFeedItems: unreadFeedItems.filter((item) => item !== guid) };
    default:
      return slice;
  }
}

export function mergeOpenedItems(...slices: Partial<UnreadFeedState>[]): UnreadFeedState {
  return { unreadFeedItems: slices.flatMap(({ unreadFeedItems = [] }) => unreadFeedItems) };
}
