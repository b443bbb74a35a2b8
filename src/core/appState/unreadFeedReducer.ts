/** Despite the names, these are the guids of the feed items that the user has opened. */
type UnreadFeedState = { unreadFeedItems: readonly string[] };

type FeedItemEvent = { type: 'markFeedItemUnread' | 'markFeedItemRead'; guid: string };

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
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
