import { use } from 'react';
import { selectNetworkConnected } from '@/core/appState';
import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { ScreenContext } from '@/shell/frame';
import { LateLoadingStatus } from './LateLoadingStatus';

/** `preloadScreens` calls this while there is a network. */
export const loadOfflineScreen = () => import('./OfflineScreen');

/** An error without an HTTP status, like that of a request that got no response. */
const noNetwork = <LateLoadingStatus name="screen" error={{ status: undefined }} />;

/** Takes the place of a screen, or of a part of one, until its code has loaded. */
export function AwaitedScreen() {
  const isConnected = useAppSelector(selectNetworkConnected());
  const isPart = use(ScreenContext);
  if (isConnected) return <LateLoadingStatus name="screen" />;
  if (isPart) return noNetwork;
  return <LazyComponent loadComponent={loadOfflineScreen} hideLoading fallback={noNetwork} />;
}
