import { useAppSelector } from '@/core/store';
import { type FeedItem, sortFeedItems } from '@/feed';
import { selectFeedItemMeta } from '@/state';
import type { FeedStatus } from '../../feedCards';
import { HomeFeedSection } from './HomeFeedSection';
import { homeSectionMessages } from './homeSectionMessages';

type Props = {
  items: readonly FeedItem[];
  status: FeedStatus;
  /** The guid of the feed item to focus, if a link to that item opened the home screen. */
  linkedGuid?: string | null;
};

const isResource = ({ link }: FeedItem) => link?.startsWith('/resources') === true;

export function HomeFeedSections({ items, status, linkedGuid }: Props) {
  const marks = useAppSelector(selectFeedItemMeta);
  const isActive = status === 'active';
  const sorted = sortFeedItems(items, marks, isActive);
  const ownItems = sorted.filter((item) => !isResource(item));
  const messages = homeSectionMessages[status];
  return (
    <>
      <HomeFeedSection
        status={status}
        items={ownItems}
        // Three items are all shown: a button that reveals only one more is not worth its space.
        cutoffNumber={isActive && ownItems.length > 3 ? 2 : undefined}
        messages={messages.item}
        linkedGuid={linkedGuid}
      />
      <HomeFeedSection
        status={status}
        items={sorted.filter(isResource)}
        cutoffNumber={isActive ? 5 : undefined}
        messages={messages.resource}
        linkedGuid={linkedGuid}
      />
    </>
  );
}
