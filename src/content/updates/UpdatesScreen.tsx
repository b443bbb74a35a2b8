/*
 * Shows the updates tab in one of two layouts, chosen by the app upgrade flag in the store. The
 * new layout is part of this module's static imports, while the legacy one is a separate chunk.
 */
import { LazyComponent } from '@/core/routing';
import { type RootState, useAppSelector } from '@/core/store';
import { AlertBanner } from '@/shell/appBar';
import { BottomTab, Screen } from '@/shell/frame';
import { navigationMessages } from '@/shell/navigationMessages';
import { selectAppUpgrade } from '@/state';
import { NewUpdatesLayout } from './NewUpdatesLayout';

const loadLegacyLayout = () => import('./LegacyUpdatesLayout');

/**
 * Resolves at once for upgraded users, who never need the chunk. Otherwise it waits for the same
 * import that the screen uses later.
 */
export async function preloadLayout(root: RootState): Promise<void> {
  if (!selectAppUpgrade(root)) await loadLegacyLayout();
}

/** The news of the health authorities from the last month. */
export function UpdatesScreen() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  return (
    <Screen title={navigationMessages.updates} tab={BottomTab.Updates}>
      <AlertBanner />
      {isUpgraded ? <NewUpdatesLayout /> : <LazyComponent loadComponent={loadLegacyLayout} />}
    </Screen>
  );
}

export default UpdatesScreen;
