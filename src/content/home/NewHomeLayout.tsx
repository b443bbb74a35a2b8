import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { useFeedQuery } from '../../core/feed';
import { AlertBanner, AppBar } from '../../shell/appBar';
import { getPageTitle } from '../../shell/branding';
import { PullToRefresh } from '../../shell/feed';
import { BottomNavigation, BottomTab } from '../../shell/frame';
import { navigationMessages } from '../../shell/navigationMessages';
import { selectContentStatus, selectProvince } from '../../shell/state';
import { LoadingStatus, PageTitle } from '../../ui';
import { HomeCheckInCard } from './checkIn/HomeCheckInCard';
import { HomeFeedTabs } from './feed/HomeFeedTabs';
import { OnboardingCarousel } from './introduction/OnboardingCarousel';
import { useHomeOpened } from './useHomeOpened';

export function NewHomeLayout() {
  const intl = useIntl();
  useHomeOpened();
  const { data, loading, error, refetch } = useFeedQuery({
    screen: 'home',
    region: useSelector(selectProvince),
    contentStatus: useSelector(selectContentStatus),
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
