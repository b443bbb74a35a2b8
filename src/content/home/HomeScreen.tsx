import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectAppUpgrade } from '@/state';
import { NewHomeLayout } from './NewHomeLayout';

const loadLegacyLayout = () => import('./legacy/LegacyHomeLayout');

/** What people see every day, in the newer look or in the classic one. */
export function HomeScreen() {
  const isUpgraded = useAppSelector(selectAppUpgrade);
  return isUpgraded ? <NewHomeLayout /> : <LazyComponent loadComponent={loadLegacyLayout} />;
}

export default HomeScreen;
