/*
 * Renders the bell that opens the notifications, with a dot while something is unread.
 * `useHasNewNotifications` compares the feed with the stored list of read items, so the dot
 * follows changes in either.
 */
import { useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { selectLocale } from '@/core/language';
import { useAppSelector } from '@/core/store';
import { useNotificationFeed } from '@/feed';
import { selectContentStatus, selectProvince, selectStartedDateTime } from '@/state';
import { glyphs, IconButton } from '@/ui';
import { appBarMessages } from './appBarMessages';
import { selectReadFeedItems } from './selectReadFeedItems';

/** Whether there are unread items that were published after the user first opened the app. */
function useHasNewNotifications(): boolean {
  // Until the feed has data, the empty default keeps the dot hidden.
  const { data: notifications = [] } = useNotificationFeed(
    useAppSelector(selectContentStatus),
    useAppSelector(selectLocale),
    useAppSelector(selectStartedDateTime),
    useAppSelector(selectProvince),
  );
  const readFeedItems = useAppSelector(selectReadFeedItems);
  // One unread item is enough: with `a` and `b` in the feed and only `a` read, the result is true.
  // An empty feed gives false.
  return notifications.some(({ guid }) => !readFeedItems.includes(guid));
}

export function NotificationCentreButton({ origin }: { origin: string }) {
  const { formatMessage } = useIntl();
  const logEvent = useLogEvent();
  return (
    <IconButton.Primary
      aria-label={formatMessage(appBarMessages.goToNotifications)}
      badgeLabel={formatMessage(appBarMessages.newNotifications)}
      badgeVisible={useHasNewNotifications()}
      to={`/notifications?from=/${origin}`}
      onClick={() => logEvent(AnalyticsEventName.notificationCentreClicked)}
    >
      <IconButton.PrimaryIcon icon={glyphs.bell} />
    </IconButton.Primary>
  );
}
