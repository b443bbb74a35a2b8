import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { useFeedQuery } from '@/feed';
import { AlertBanner, AppBar } from '@/shell/appBar';
import { getPageTitle } from '@/shell/branding';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomNavigation, BottomTab } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectContentStatus, selectProvince } from '@/state';
import { LoadingStatus, PageTitle } from '@/ui';
import { HomeCheckInCard } from './checkIn/HomeCheckInCard';
import { OnboardingCarousel } from './introduction/OnboardingCarousel';
import { HomeFeedTabs } from './sections/HomeFeedTabs';
import { useHomeOpened } from './useHomeOpened';

export function NewHomeLayout() {
  const intl = useIntl();
  useHomeOpened();
  const { data, loading, error, refetch } = useFeedQuery({
    screen: 'home',
    region: useAppSelector(selectProvince),
    contentStatus: useAppSelector(selectContentStatus),
  });
  const isFirstLoad = loading && !data;

  return (
    <BottomNavigation.PageWrapper>
      <PageTitle title={getPageTitle(intl, navigationMessages.home)} />
      <BottomNavigation.ContentWrapper>
        <AlertBanner />
        <PullToRefresh onRefresh={refetch}>
          <AppBar />
          <LoadingStatus name="home" loading={isFirstLoad} error={error} />
          <main>
            <OnboardingCarousel />
            <HomeCheckInCard />
            <HomeFeedTabs data={data} isLoading={isFirstLoad} />
          </main>
        </PullToRefresh>
      </BottomNavigation.ContentWrapper>
      <BottomNavigation.Component value={BottomTab.Home} />
    </BottomNavigation.PageWrapper>
  );
}
