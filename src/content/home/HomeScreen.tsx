import { LazyComponent } from '@/core/routing';
import { type RootState, useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { NewHomeLayout } from './NewHomeLayout';

const loadLegacyLayout = () => import('./legacy/LegacyHomeLayout');

export async function preloadLayout(root: RootState): Promise<void> {
  if (!selectAppUpgrade(root)) await loadLegacyLayout();
}

/** The home screen, in the new layout or, without the feature `appUpgrade`, in the legacy one. */
export function HomeScreen() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  return isUpgraded ? <NewHomeLayout /> : <LazyComponent loadComponent={loadLegacyLayout} />;
}

export default HomeScreen;
