/*
 * Renders one feed item as a card with two separate press targets: the main area, which opens the
 * item, and a button, which asks the parent to move it to the other tab. The item's target decides
 * whether the main area is a link or a plain button, and whether a press also goes to the native
 * bridge. Sliding and focus are left to SlidingItem, which receives the remaining props unchanged.
 */
import { styled } from '@mui/material/styles';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { type MouseEvent, memo, type ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { useAppDispatch } from '@/core/store';
import type { FeedItem } from '@/feed';
import { feedRegionLabel } from '@/shell/feedParts';
import { markFeedItemUnread } from '@/state';
import {
  boxRadius,
  formatMessageOrString,
  glyphs,
  KitText,
  ListCard,
  pressable,
  removeMarkdown,
} from '@/ui';
import { type FeedStatus, isHttpUrl } from '../../feedCards';
import { homeMessages } from '../homeMessages';
import { ItemPicture } from './ItemPicture';
import { SlidingItem, type SlidingItemProps } from './SlidingList';
import { useItemTarget } from './useItemTarget';

/**
 * Keyed by the tab the card stands on, not by the one it goes to: a card on the active tab gets
 * the archive label.
 */
const moveButtons = {
  active: { icon: glyphs.times, label: homeMessages.newArchiveMessage },
  archive: { icon: glyphs.arrowToLeft, label: homeMessages.newUnarchiveMessage },
} satisfies Record<FeedStatus, object>;

const Space = styled('div')(({ theme }) => ({ paddingBlock: theme.spacing(1) }));

const ButtonArea = styled('button')(({ theme }) => ({
  display: 'flex',
  flexGrow: 1,
  minWidth: 0,
  padding: 0,
  border: 0,
  borderRadius: `${boxRadius} 0 0 ${boxRadius}`,
  backgroundColor: 'transparent',
  color: 'inherit',
  font: 'inherit',
  textAlign: 'start',
  ...pressable(theme, theme.palette.grey[100]),
}));

type PressAreaProps = { to: string; onClick: (event: MouseEvent) => void; children: ReactNode };

/** A card without a link is a button: pressing it still marks the item as read. */
function PressArea({ to, ...area }: PressAreaProps) {
  // An empty target is falsy and selects the button. Its explicit type keeps it from submitting a
  // surrounding form.
  return to ? <ListCard.LinkWrapper to={to} {...area} /> : <ButtonArea type="button" {...area} />;
}

type Props = SlidingItemProps & {
  item: FeedItem;
  hasBeenRead: boolean;
  /** Archives the item, or restores it if it is archived. */
  onButtonClick: (item: FeedItem) => void;
};

// Memoised, because rendering 200 items again after each press took a second on a cheap phone.
export const HomeFeedListItem = memo(function HomeFeedListItem(props: Props) {
  // The memo compares props by identity, so a callback created anew in each render of the parent
  // would make every card render again.
  const { item, hasBeenRead, onButtonClick, ...place } = props;
  const { status } = place;
  const { guid, title, content, media, region } = item;
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const target = useItemTarget(item);

  // Runs for a press on the main area, with or without a link. A target that is not an HTTP URL
  // ends the function early, and following it is left to the link itself. An external target in
  // the archive logs two events, archivedItemClicked and externalLinkClicked.
  function open(event: MouseEvent): void {
    const { pathname, search } = window.location;
    const move = { from: pathname + search, to: target };
    dispatch(markFeedItemUnread(guid));
    if (status === 'archive') logEvent(AnalyticsEventName.archivedItemClicked, { guid, ...move });
    if (!isHttpUrl(target)) return;
    nativeBridge.openExternalLink(event, target);
    logEvent(AnalyticsEventName.externalLinkClicked, move);
  }

  // Fills the title into a message for screen readers. The visible title is aria-hidden and
  // replaced by such a sentence, because otherwise only its font weight would tell whether the
  // item has been read.
  const say = (message: MessageDescriptor) =>
    formatMessageOrString(intl, { ...message, values: { title: title.trim() } });
  const { icon, label } = moveButtons[status];
  // Missing content, or content with nothing but spaces left after the Markdown is removed, gives
  // an empty string, and the card then leaves out the description.
  const description = removeMarkdown(content ?? '').trim();
  return (
    <SlidingItem {...place}>
      <Space>
        <ListCard>
          <PressArea to={target} onClick={open}>
            {media && <ItemPicture {...media} />}
            <ListCard.Content>
              <ListCard.Title
                regular={hasBeenRead}
                text={
                  <>
                    <span aria-hidden>
                      <KitText text={title} />
                    </span>
                    <span style={visuallyHidden}>
                      {say(hasBeenRead ? homeMessages.item : homeMessages.unreadItem)}
                    </span>
                  </>
                }
              />
              {description && <ListCard.Description text={description} />}
              <ListCard.Footer>
                <ListCard.FooterItem text={feedRegionLabel(region)} />
              </ListCard.Footer>
            </ListCard.Content>
          </PressArea>
          <ListCard.Button aria-label={say(label)} onClick={() => onButtonClick(item)}>
            <ListCard.Icon icon={icon} />
          </ListCard.Button>
        </ListCard>
      </Space>
    </SlidingItem>
  );
});
