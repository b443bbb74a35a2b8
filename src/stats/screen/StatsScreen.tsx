/*
 * Shows the statistics screen in one of three layouts, chosen by feature flags in the store. The
 * layout is imported on demand inside the shared frame, and preloadLayout can start the same
 * import earlier. Both use selectLayout, so they agree as long as the flags stay the same.
 */
import { LazyComponent } from '@/core/routing';
import { type RootState, useAppSelector } from '@/core/store';
import { AlertBanner } from '@/shell/appBar';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { makeSelectFeatureFlag, selectAppUpgrade } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';
import { StatsRefresher } from '../figures/StatsRefresher';

const selectHasFigures = makeSelectFeatureFlag(AppConfigOMVFeature.detailedStats);

// Lazy: each layout loads its own chart and map libraries.
const layouts = {
  detailed: () => import('../detailed/DetailedStatsLayout'),
  legacy: () => import('../legacy/LegacyStatsLayout'),
  published: () => import('../published/StatsFeedLayout'),
};

function selectLayout(root: RootState): keyof typeof layouts {
  // This check comes first, so without detailed figures the published layout is used whether or
  // not the app is upgraded.
  if (!selectHasFigures(root)) return 'published';
  return selectAppUpgrade(root) ? 'detailed' : 'legacy';
}

export const preloadLayout = (root: RootState) => layouts[selectLayout(root)]();

export function StatsScreen() {
  // The loaders are constants of the module, so LazyComponent gets the same function on each
  // render until a flag selects another layout.
  const layout = useAppSelector(selectLayout);
  return (
    <Screen title={navigationMessages.stats} tab={BottomTab.Stats}>
      <AlertBanner />
      <StatsRefresher>
        <LazyComponent loadComponent={layouts[layout]} />
      </StatsRefresher>
    </Screen>
  );
}

export default StatsScreen;
