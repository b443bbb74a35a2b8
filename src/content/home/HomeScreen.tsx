import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { NewHomeLayout } from './NewHomeLayout';

const loadLegacyLayout = () => import('./legacy/LegacyHomeLayout');

/** The home screen, in the new layout or, without the feature `appUpgrade`, in the legacy one. */
export function HomeScreen() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  return isUpgraded ? <NewHomeLayout /> : <LazyComponent loadComponent={loadLegacyLayout} />;
}

export default HomeScreen;
