import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { AnalyticsEventName, useLogEvent } from '../../core/analytics';
import { useNotificationFeed } from '../../core/feed';
import { selectLocale } from '../../core/language';
import { glyphs, IconButton } from '../../ui';
import { selectContentStatus, selectProvince, selectStartedDateTime } from '../state';
import { appBarMessages } from './appBarMessages';
import { selectReadFeedItems } from './selectReadFeedItems';

/** Whether anything was published since the app was first opened that the user has not read. */
function useHasNewNotifications(): boolean {
  const { data: notifications = [] } = useNotificationFeed(
    useSelector(selectContentStatus),
    useSelector(selectLocale),
    useSelector(selectStartedDateTime),
    useSelector(selectProvince),
  );
  const readFeedItems = useSelector(selectReadFeedItems);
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
