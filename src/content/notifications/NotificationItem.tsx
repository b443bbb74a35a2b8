/*
 * Renders one notification as a row that is a link or a button, with the same summary inside
 * either. A click on the button runs `markOpened` directly, whereas a click on the link hands it
 * to the native bridge together with the event and the address. The summary looks up in the store,
 * by `guid`, whether the item counts as read.
 */
import visuallyHidden from '@mui/utils/visuallyHidden';
import { type MouseEvent, useEffect, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { safeHref } from '@/core/safety';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { selectReadFeedItems } from '@/shell/appBar';
import { feedRegionLabel } from '@/shell/feedParts';
import { markFeedItemUnread } from '@/state';
import { ListItem, removeMarkdown } from '@/ui';
import { PublishedAt } from '../feedWidgets';
import { notificationCentreMessages } from './notificationCentreMessages';

/**
 * Unread items differ by the style of the title, which a screen reader does not convey, so hidden
 * text says it as well.
 */
function Summary({ item }: { item: FeedItem }) {
  const { guid, title, content, media, pubDate, region } = item;
  const isRead = useAppSelector(selectReadFeedItems).includes(guid);
  // Missing content, or content that is blank once the Markdown is removed, gives an empty string,
  // and the description is then left out.
  const description = removeMarkdown(content ?? '').trim();
  return (
    <>
      {media && <ListItem.Image src={media.url} alt="" />}
      <ListItem.Content>
        <ListItem.Title as="h2" regular={isRead} text={title} />
        {description && <ListItem.Description text={description} />}
        <ListItem.Footer>
          <ListItem.FooterItem text={<PublishedAt date={pubDate} hideTime />} />
          <ListItem.FooterItem text={feedRegionLabel(region)} />
        </ListItem.Footer>
        {!isRead && (
          <span style={visuallyHidden}>
            <FormattedMessage {...notificationCentreMessages.unread} />
          </span>
        )}
      </ListItem.Content>
    </>
  );
}

/** An item without a link is a button, so that it too can be marked as opened. */
export function NotificationItem({ item, shouldFocus }: { item: FeedItem; shouldFocus: boolean }) {
  const dispatch = useAppDispatch();
  const row = useRef<HTMLLIElement>(null);
  // The `li` itself cannot take the focus, so the link or button inside it does. The effect
  // depends on `shouldFocus` alone: later renders, such as after a change of the read state, do
  // not pull the focus back to this row.
  useEffect(() => {
    if (shouldFocus) row.current?.querySelector<HTMLElement>('a, button')?.focus();
  }, [shouldFocus]);

  // An empty result selects the button below, so the row can still be clicked.
  const href = safeHref(item.link);
  const markOpened = () => dispatch(markFeedItemUnread(item.guid));
  return (
    <li ref={row} style={{ position: 'relative' }}>
      <ListItem>
        {href ? (
          <ListItem.LinkWrapper
            to={href}
            onClick={(event: MouseEvent) => nativeBridge.openExternalLink(event, href, markOpened)}
          >
            <Summary item={item} />
          </ListItem.LinkWrapper>
        ) : (
          <ListItem.ButtonWrapper type="button" onClick={markOpened}>
            <Summary item={item} />
          </ListItem.ButtonWrapper>
        )}
      </ListItem>
    </li>
  );
}
