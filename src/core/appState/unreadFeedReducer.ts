/** Despite the names, these are the guids of the feed items that the user has opened. */
type UnreadFeedState = { unreadFeedItems: readonly string[] };

type FeedItemEvent =
  | { type: 'markFeedItemUnread' | 'markFeedItemRead'; guid: string }
  | { type: 'forgetOpenedFeedItems' };

declare module '../store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: declaration merging needs an interface
  interface RootSlices {
    unread: UnreadFeedState;
  }
}

const initial: UnreadFeedState = { unreadFeedItems: [] };

export function unreadFeedReducer(
  slice: UnreadFeedState = initial,
  event: FeedItemEvent,
): UnreadFeedState {
  const { unreadFeedItems } = slice;
  switch (event.type) {
    case 'markFeedItemUnread':
      return { ...slice, unreadFeedItems: [...unreadFeedItems, event.guid] };
    case 'markFeedItemRead':
      return { ...slice, unreadFeedItems: unreadFeedItems.filter((item) => item !== event.guid) };
    case 'forgetOpenedFeedItems':
      return { ...slice, ...initial };
    default:
      return slice;
  }
}

export function mergeOpenedItems(...slices: Partial<UnreadFeedState>[]): UnreadFeedState {
  return { unreadFeedItems: slices.flatMap(({ unreadFeedItems = [] }) => unreadFeedItems) };
}
