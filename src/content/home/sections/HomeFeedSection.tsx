/*
 * Shows one titled list of cards for one tab and carries out the move of a card to the other tab.
 * A press on a card's move button starts slideOut, whose callback stores the new mark, logs,
 * notifies and passes on the focus. The list does not remove the item itself: items comes from the
 * parent, which derives it from the stored marks. A link, a move and the button for showing all
 * hand the focus on through guidToFocus, which is cleared once a card has taken it.
 */
import { styled } from '@mui/material/styles';
import { useId, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { selectReadFeedItems } from '@/shell/appBar';
import { updateFeedItemMeta } from '@/state';
import { BodyText, Button, formatMessageOrString, Heading2 } from '@/ui';
import type { FeedStatus } from '../../feedCards';
import { useItemsInTime } from '../../feedWidgets';
import { HomeFeedListItem } from './HomeFeedListItem';
import type { SectionMessages } from './homeSectionMessages';
import { SlidingList } from './SlidingList';
import { useMoveNotice } from './useMoveNotice';
import { useSlideOut } from './useSlideOut';
import { useSteadyHandler } from './useSteadyHandler';

const Section = styled('section')({ '&:focus': { outline: 0 } });

const moves = {
  active: { archived: true, event: AnalyticsEventName.itemArchived },
  archive: { archived: false, event: AnalyticsEventName.itemRestored },
} satisfies Record<FeedStatus, object>;

type Props = {
  items: readonly FeedItem[];
  status: FeedStatus;
  messages: SectionMessages;
  /** Number of cards shown until the person asks for all. If undefined, all are shown. */
  cutoffNumber?: number;
  linkedGuid?: string | null;
};

export function HomeFeedSection({ items, status, messages, cutoffNumber, linkedGuid }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const notify = useMoveNotice(messages);
  const readFeedItems = useAppSelector(selectReadFeedItems);
  const headingId = useId();
  const section = useRef<HTMLElement>(null);
  const [isExpanded, setIsExpanded] = useState(false);
  const [guidToFocus, setGuidToFocus] = useState(linkedGuid);

  // Without a cutoff the limit is infinite and the list length wins. A cutoff of 2 with six items
  // shows 2 and hides 4; a cutoff of 5 with three items shows 3 and hides none.
  const shownCount = isExpanded ? items.length : Math.min(cutoffNumber ?? Infinity, items.length);
  const hasHiddenItems = shownCount < items.length;
  const linkedIndex = items.findIndex(({ guid }) => guid === linkedGuid);
  // Setting state while rendering makes React render again at once, now with the linked card in
  // the list. An item outside this section has index -1 and expands nothing. After the focus has
  // moved on, the link no longer forces the list open.
  if (linkedIndex >= shownCount && guidToFocus === linkedGuid) setIsExpanded(true);
  const shownItems = useItemsInTime(items.slice(0, shownCount));

  const { leaving, slideOut } = useSlideOut(items, (item, { time, neighbour }) => {
    const { archived, event } = moves[status];
    dispatch(updateFeedItemMeta({ [item.guid]: { archived, assigned: time } }));
    logEvent(event, { guid: item.guid });
    notify(item, hasHiddenItems);
    // The pressed button goes away with its card, so the focus needs a new place. Without a
    // neighbour it goes to the section, which can take it because of its tabIndex of -1.
    if (neighbour) setGuidToFocus(neighbour.guid);
    else section.current?.focus();
  });

  const moveToOtherTab = useSteadyHandler(slideOut);
  const resetFocus = useSteadyHandler(() => setGuidToFocus(undefined));

  function showAll(): void {
    setIsExpanded(true);
    // shownCount still has its value from before the expansion, so it is the index of the first
    // hidden card: with 2 shown, items[2], the third card, gets the focus.
    setGuidToFocus(items[shownCount]?.guid);
  }

  return (
    <Section ref={section} aria-labelledby={headingId} tabIndex={-1}>
      <Heading2
        id={headingId}
        text={messages.title}
        title={formatMessageOrString(intl, { ...messages.count, values: { count: items.length } })}
      />
      {items.length === 0 && <BodyText text={messages.empty} />}
      <SlidingList>
        {shownItems.map((item) => (
          <HomeFeedListItem
            key={item.guid}
            item={item}
            status={status}
            isLeaving={leaving.includes(item.guid)}
            hasBeenRead={readFeedItems.includes(item.guid)}
            shouldFocus={item.guid === guidToFocus}
            resetFocus={resetFocus}
            onButtonClick={moveToOtherTab}
          />
        ))}
      </SlidingList>
      {hasHiddenItems && <Button.Secondary text={messages.showAll} onClick={showAll} />}
    </Section>
  );
}
