import Container from '@mui/material/Container';
import visuallyHidden from '@mui/utils/visuallyHidden';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { matchesAudience, sortFeedItems, useFeedQuery } from '@/feed';
import { useBestRecommendation } from '@/selfcheck/entry';
import { AlertBanner } from '@/shell/appBar';
import { getPageTitle } from '@/shell/branding';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomNavigation, BottomTab } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectAudience, selectContentStatus, selectFeedItemMeta, selectProvince } from '@/state';
import { LoadingStatus, PageTitle } from '@/ui';
import type { FeedStatus } from '../../feedCards';
import { OnboardingCarousel } from '../introduction/OnboardingCarousel';
import { useAssignedTimes } from '../sections/useAssignedTimes';
import { useHomeOpened } from '../useHomeOpened';
import { HomeBanner } from './HomeBanner';
import { LegacyHomeFeedList } from './LegacyHomeFeedList';
import { LegacyTabs } from './LegacyTabs';
import { LegacyTopBar } from './LegacyTopBar';

export function LegacyHomeLayout() {
  const intl = useIntl();
  useHomeOpened();
  const region = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const { data, loading, error, refetch } = useFeedQuery({ screen: 'home', region, contentStatus });
  const recommendation = useBestRecommendation();
  useAssignedTimes(data);

  const audience = useAppSelector(selectAudience);
  const marks = useAppSelector(selectFeedItemMeta);
  const [status, setStatus] = useState<FeedStatus>('active');
  const isActive = status === 'active';
  const items = [...(data ?? []), ...(recommendation ? [recommendation] : [])].filter(
    (item) => matchesAudience(item, audience) && isActive !== (marks[item.guid]?.archived === true),
  );

  return (
    <BottomNavigation.PageWrapper>
      <PageTitle title={getPageTitle(intl, navigationMessages.home)} />
      <BottomNavigation.ContentWrapper>
        <AlertBanner />
        <LegacyTopBar />
        <PullToRefresh onRefresh={refetch}>
          <main>
            <h1 style={visuallyHidden}>
              <FormattedMessage {...navigationMessages.home} />
            </h1>
            <HomeBanner />
            <OnboardingCarousel />
            <LegacyTabs status={status} onChange={setStatus}>
              <Container maxWidth="md">
                <LoadingStatus name="home" loading={loading && !data} error={error} />
                <LegacyHomeFeedList
                  items={sortFeedItems(items, marks, isActive)}
                  state={status}
                  isComplete={data !== undefined}
                />
              </Container>
            </LegacyTabs>
          </main>
        </PullToRefresh>
      </BottomNavigation.ContentWrapper>
      <BottomNavigation.Component value={BottomTab.Home} />
    </BottomNavigation.PageWrapper>
  );
}

export default LegacyHomeLayout;
