import { useAppSelector } from '@/core/store';
import { type FeedItem, sortFeedItems } from '@/feed';
import { selectFeedItemMeta } from '@/state';
import type { FeedStatus } from '../../feedCards';
import { HomeFeedSection } from './HomeFeedSection';
import { homeSectionMessages } from './homeSectionMessages';

type Props = {
  items: readonly FeedItem[];
  status: FeedStatus;
  /** The guid of the item to which a link led. */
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
        // A single hidden item would not be worth a button.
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
