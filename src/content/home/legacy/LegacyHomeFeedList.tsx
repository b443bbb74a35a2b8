/*
 * Shows the items of one tab and carries out the move to the other. A press on the button calls
 * slideOut, whose callback updates the store and passes the focus on. The parent then filters the
 * item out of this tab.
 */
import { styled } from '@mui/material/styles';
import { useRef, useState } from 'react';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { selectReadFeedItems } from '@/shell/appBar';
import { markFeedItemRead, updateFeedItemMeta } from '@/state';
import type { FeedStatus } from '../../feedCards';
import { useItemsInTime } from '../../feedWidgets';
import { SlidingList } from '../sections/SlidingList';
import { useSlideOut } from '../sections/useSlideOut';
import { useSteadyHandler } from '../sections/useSteadyHandler';
import { LegacyCheckInCard } from './LegacyCheckInCard';
import { LegacyHomeFeedItem } from './LegacyHomeFeedItem';
import { NoContent, NoHistory } from './NoContent';

/**
 * Takes the focus only from code, as a fallback when no item is left to focus, so it shows no
 * outline.
 */
const Region = styled('div')({ '&:focus': { outline: 0 } });

type Props = {
  /** The items of this tab, in the order in which they are shown. */
  items: readonly FeedItem[];
  state: FeedStatus;
  /** Whether all items have been loaded, so that an empty list really means no items. */
  isComplete: boolean;
};

export function LegacyHomeFeedList({ items: allItems, state, isComplete }: Props) {
  const dispatch = useAppDispatch();
  const readFeedItems = useAppSelector(selectReadFeedItems);
  const region = useRef<HTMLDivElement>(null);
  // The item with this guid takes the focus when it renders with shouldFocus; resetFocus clears
  // the request.
  const [guidToFocus, setGuidToFocus] = useState<string>();
  const isArchive = state === 'archive';
  const items = runtimeConfig.isDoveruzUdu
    ? allItems.filter(({ screen }) => screen !== 'recommendation')
    : allItems;

  const { leaving, slideOut } = useSlideOut(items, ({ guid }, { time, neighbour }) => {
    // Despite its name, this action makes the item count as unread again.
    if (isArchive) dispatch(markFeedItemRead(guid));
    // Flips the tab: from Active, isArchive is false and archived becomes true; from Archive it
    // becomes false. The new time is stored along with it.
    dispatch(updateFeedItemMeta({ [guid]: { archived: !isArchive, assigned: time } }));
    // Moving an item removes the button that had the focus, so a neighbour gets it, or the region
    // if there is none.
    if (neighbour) setGuidToFocus(neighbour.guid);
    else region.current?.focus();
  });

  // LegacyHomeFeedItem is memoised. Handlers that changed on each render would make all items
  // render again.
  const moveToOtherTab = useSteadyHandler(slideOut);
  const resetFocus = useSteadyHandler(() => setGuidToFocus(undefined));

  return (
    <Region ref={region} tabIndex={-1}>
      {!isArchive && <LegacyCheckInCard />}
      {isComplete && items.length === 0 && (isArchive ? <NoHistory /> : <NoContent />)}
      <SlidingList>
        {useItemsInTime(items).map((item) => (
          <LegacyHomeFeedItem
            key={item.guid}
            item={item}
            status={state}
            isLeaving={leaving.includes(item.guid)}
            hasBeenRead={readFeedItems.includes(item.guid)}
            shouldFocus={item.guid === guidToFocus}
            resetFocus={resetFocus}
            onButtonClick={moveToOtherTab}
          />
        ))}
      </SlidingList>
    </Region>
  );
}
