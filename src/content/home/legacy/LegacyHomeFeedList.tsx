import { styled } from '@mui/material/styles';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { FeedItem } from '../../../core/feed';
import { runtimeConfig } from '../../../core/settings';
import { selectReadFeedItems } from '../../../shell/appBar';
import {
  archiveFeedItem,
  markFeedItemRead,
  selectLastSelfCheckDateTime,
  updateFeedItemMeta,
} from '../../../shell/state';
import type { FeedStatus } from '../../feedCards';
import { SlidingItem, SlidingList } from '../feed/SlidingList';
import { useSlideOut } from '../feed/useSlideOut';
import { HomeFeedCard } from './HomeFeedCard';
import { LegacyCheckInCard } from './LegacyCheckInCard';
import { MovableRecommendation } from './MovableRecommendation';
import { NoContent, NoHistory } from './NoContent';

const Region = styled('div')({ '&:focus': { outline: 0 } });

type Props = {
  /** Of the tab, in their order. */
  items: readonly FeedItem[];
  state: FeedStatus;
};

export function LegacyHomeFeedList({ items: allItems, state }: Props) {
  const dispatch = useDispatch();
  const readFeedItems = useSelector(selectReadFeedItems);
  const lastSelfCheck = useSelector(selectLastSelfCheckDateTime);
  const region = useRef<HTMLDivElement>(null);
  const [guidToFocus, setGuidToFocus] = useState<string>();
  const isArchive = state === 'archive';
  const items = runtimeConfig.isDoveruzUdu
    ? allItems.filter(({ screen }) => screen !== 'recommendation')
    : allItems;

  const { leaving, slideOut } = useSlideOut(items, ({ guid }, { time, neighbour }) => {
    // A restored item is new again.
    if (isArchive) dispatch(markFeedItemRead(guid));
    dispatch(updateFeedItemMeta({ [guid]: { archived: !isArchive, assigned: time } }));
    if (neighbour) setGuidToFocus(neighbour.guid);
    else region.current?.focus();
  });

  return (
    <Region ref={region} tabIndex={-1}>
      {!isArchive && <LegacyCheckInCard />}
      {items.length === 0 && (isArchive ? <NoHistory /> : <NoContent />)}
      <SlidingList>
        {items.map((item) => {
          const card = {
            complete: isArchive,
            onSwipe: () => dispatch(archiveFeedItem(item.guid)),
          };
          return (
            <SlidingItem
              key={item.guid}
              status={state}
              isLeaving={leaving.includes(item.guid)}
              shouldFocus={item.guid === guidToFocus}
              resetFocus={() => setGuidToFocus(undefined)}
            >
              {item.screen === 'recommendation' ? (
                <MovableRecommendation
                  {...card}
                  recommendation={item}
                  assignedDateTime={lastSelfCheck}
                  onMoveTaskCard={() => slideOut(item)}
                />
              ) : (
                <HomeFeedCard
                  {...card}
                  item={item}
                  hasBeenRead={readFeedItems.includes(item.guid)}
                  onButtonClick={() => slideOut(item)}
                />
              )}
            </SlidingItem>
          );
        })}
      </SlidingList>
    </Region>
  );
}
