/*
 * Shows the notification feed as a list below a title bar that leads back to the path in the URL
 * parameter `from`. The feed hook gets its filters from the store, and its single query result
 * drives the rest: the status, the empty text or the list, and the reload when the user pulls
 * down. A second URL parameter, `guid`, names the item that should take the focus.
 */
import { styled } from '@mui/material/styles';
import { selectLocale } from '@/core/language';
import type { ScreenProps } from '@/core/routing';
import { safeAppPath } from '@/core/safety';
import { useAppSelector } from '@/core/store';
import { useNotificationFeed } from '@/feed';
import { AlertBanner } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { BOTTOM_TAB_ROUTES, BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectContentStatus, selectProvince, selectStartedDateTime } from '@/state';
import { BodyText, Container } from '@/ui';
import { QueryStatus, TitleBar } from '../feedWidgets';
import { NotificationItem } from './NotificationItem';
import { notificationCentreMessages } from './notificationCentreMessages';

const List = styled('ul')({ margin: 0, padding: 0, listStyle: 'none' });
const Empty = styled('div')({ marginTop: '2rem', textAlign: 'center' });

/** The notifications published since the app was first opened on this device. */
export function NotificationCentreScreen({ location }: ScreenProps) {
  const query = new URLSearchParams(location.search);
  const from = safeAppPath(query.get('from'), '/home');
  // `indexOf` gives -1 for a path that is not a tab route, and `Math.max` raises that to the home
  // tab. The cast holds only while the numbers of `BottomTab` match the positions in
  // `BOTTOM_TAB_ROUTES`, so change the two together.
  const tab = Math.max(BOTTOM_TAB_ROUTES.indexOf(from), BottomTab.Home) as BottomTab;
  const notifications = useNotificationFeed(
    useAppSelector(selectContentStatus),
    useAppSelector(selectLocale),
    useAppSelector(selectStartedDateTime),
    useAppSelector(selectProvince),
  );
  // `items` is undefined until there is data. Neither the empty text nor the list is rendered
  // then, so a feed that is still loading or has failed is not presented as empty.
  const { data: items, refetch } = notifications;

  return (
    <Screen title={navigationMessages.notifications} tab={tab}>
      <AlertBanner />
      <PullToRefresh onRefresh={refetch}>
        <TitleBar title={navigationMessages.notifications} to={from} />
        <main>
          <Container.Basic>
            <QueryStatus name="notifications" {...notifications} />
            {items?.length === 0 && (
              <Empty>
                <BodyText text={notificationCentreMessages.emptyStateText} />
              </Empty>
            )}
            {items && items.length > 0 && (
              <List>
                {items.map((item) => (
                  <NotificationItem
                    key={item.guid}
                    item={item}
                    shouldFocus={item.guid === query.get('guid')}
                  />
                ))}
              </List>
            )}
          </Container.Basic>
        </main>
      </PullToRefresh>
    </Screen>
  );
}

export default NotificationCentreScreen;
