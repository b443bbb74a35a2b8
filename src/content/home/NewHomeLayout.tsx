import { useRegionFeed } from '@/feed';
import { AlertBanner, AppBar } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { LoadingStatus } from '@/ui';
import { HomeCheckInCard } from './checkIn/HomeCheckInCard';
import { Introduction } from './introduction/Introduction';
import { HomeFeedTabs } from './sections/HomeFeedTabs';
import { useHomeOpened } from './useHomeOpened';

export function NewHomeLayout() {
  useHomeOpened();
  const { data, loading, error, refetch } = useRegionFeed('home');
  const isFirstLoad = loading && !data;

  return (
    <Screen title={navigationMessages.home} tab={BottomTab.Home}>
      <AlertBanner />
      <PullToRefresh onRefresh={refetch}>
        <AppBar />
        <LoadingStatus name="home" loading={isFirstLoad} error={error} />
        <main>
          <Introduction />
          <HomeCheckInCard />
          <HomeFeedTabs data={data} isLoading={isFirstLoad} />
        </main>
      </PullToRefresh>
    </Screen>
  );
}
