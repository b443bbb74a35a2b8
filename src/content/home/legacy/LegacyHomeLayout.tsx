/*
 * Assembles the home screen and decides which items its two tabs show. Feed data and the best
 * recommendation are merged, filtered by audience and archive mark, then sorted and handed to the
 * list. The chosen tab is local state, so it starts at Active whenever the layout mounts.
 */
import Container from '@mui/material/Container';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { matchesAudience, sortFeedItems, useRegionFeed } from '@/feed';
import { useBestRecommendation } from '@/selfcheck/entry';
import { AlertBanner } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { useRestoreOnOpen } from '@/shell/remoteData';
import { selectAudience, selectFeedItemMeta } from '@/state';
import type { FeedStatus } from '../../feedCards';
import { QueryStatus } from '../../feedWidgets';
import { Introduction } from '../introduction/Introduction';
import { useAssignedTimes } from '../sections/useAssignedTimes';
import { useHomeOpened } from '../useHomeOpened';
import { HomeBanner } from './HomeBanner';
import { LegacyHomeFeedList } from './LegacyHomeFeedList';
import { LegacyTabs } from './LegacyTabs';
import { LegacyTopBar } from './LegacyTopBar';

export function LegacyHomeLayout() {
  useHomeOpened();
  useRestoreOnOpen();
  // One query result serves three purposes: its data fills the list, refetch answers the pull
  // gesture, and QueryStatus receives it whole.
  const feed = useRegionFeed('home');
  const { data } = feed;
  const recommendation = useBestRecommendation();
  useAssignedTimes(data);

  const audience = useAppSelector(selectAudience);
  const marks = useAppSelector(selectFeedItemMeta);
  const [status, setStatus] = useState<FeedStatus>('active');
  const isActive = status === 'active';
  // An item without a mark counts as not archived. On the Active tab, true !== false keeps it; on
  // the Archive tab, false !== false drops it. The recommendation passes through the same filter
  // as the feed items.
  const items = [...(data ?? []), ...(recommendation ? [recommendation] : [])].filter(
    (item) => matchesAudience(item, audience) && isActive !== (marks[item.guid]?.archived === true),
  );

  // While data is undefined the list may already hold the recommendation, but isComplete stays
  // false, so no empty message appears before loading ends. An empty array counts as loaded.
  return (
    <Screen title={navigationMessages.home} tab={BottomTab.Home}>
      <AlertBanner />
      <LegacyTopBar />
      <PullToRefresh onRefresh={feed.refetch}>
        <main>
          <h1 style={visuallyHidden}>
            <FormattedMessage {...navigationMessages.home} />
          </h1>
          <HomeBanner />
          <Introduction />
          <LegacyTabs status={status} onChange={setStatus}>
            <Container maxWidth="md">
              <QueryStatus name="home" {...feed} />
              <LegacyHomeFeedList
                items={sortFeedItems(items, marks, isActive)}
                state={status}
                isComplete={data !== undefined}
              />
            </Container>
          </LegacyTabs>
        </main>
      </PullToRefresh>
    </Screen>
  );
}

export default LegacyHomeLayout;
