/*
 * Lays out the home screen and owns its feed. The feed is queried once here and shared: pulling
 * down refetches it, and the tabs display it. The alert banner stands outside the area that can be
 * pulled, while the app bar is inside it.
 */
import { useRegionFeed } from '@/feed';
import { AlertBanner, AppBar } from '@/shell/appBar';
import { PullToRefresh } from '@/shell/feedParts';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { HomeCheckInCard } from './checkIn/HomeCheckInCard';
import { Introduction } from './introduction/Introduction';
import { HomeFeedTabs } from './sections/HomeFeedTabs';
import { useHomeOpened } from './useHomeOpened';

export function NewHomeLayout() {
  useHomeOpened();
  const feed = useRegionFeed('home');

  return (
    <Screen title={navigationMessages.home} tab={BottomTab.Home}>
      <AlertBanner />
      <PullToRefresh onRefresh={feed.refetch}>
        <AppBar />
        <main>
          <Introduction />
          <HomeCheckInCard />
          <HomeFeedTabs feed={feed} />
        </main>
      </PullToRefresh>
    </Screen>
  );
}
