import { memo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { archiveFeedItem, selectAdviceDateTime } from '@/state';
import { SlidingItem, type SlidingItemProps } from '../sections/SlidingList';
import { HomeFeedCard } from './HomeFeedCard';
import { MovableRecommendation } from './MovableRecommendation';

type Props = SlidingItemProps & {
  item: FeedItem;
  hasBeenRead: boolean;
  /** Moves the item to the other tab of the home screen. */
  onButtonClick: (item: FeedItem) => void;
};

// Memoised, because rendering up to 200 items again after each press is slow on cheap phones.
export const LegacyHomeFeedItem = memo(function LegacyHomeFeedItem(props: Props) {
  const { item, hasBeenRead, onButtonClick, ...place } = props;
  const dispatch = useAppDispatch();
  const advisedAt = useAppSelector(selectAdviceDateTime);
  const moves = {
    complete: place.status === 'archive',
    // Archives the item without an animation, since the swipe has already moved the card away. The
    // time by which the items are sorted does not change.
    onSwipe: () => dispatch(archiveFeedItem(item.guid)),
    onButtonClick: () => onButtonClick(item),
  };
  return (
    <SlidingItem {...place}>
      {item.screen === 'recommendation' ? (
        <MovableRecommendation {...moves} recommendation={item} assignedDateTime={advisedAt} />
      ) : (
        <HomeFeedCard {...moves} item={item} hasBeenRead={hasBeenRead} />
      )}
    </SlidingItem>
  );
});
