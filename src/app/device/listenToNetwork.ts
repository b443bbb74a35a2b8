/*
 * Passes the device's connection state to the store, once at the start and then at each change. If
 * the first query fails, only later change events report.
 */
import type { Dispatch } from 'redux';
import { shellActions } from '@/core/appState';
import { nativeBridge } from '@/core/native';

export function listenToNetwork({ dispatch }: { dispatch: Dispatch }): void {
  const tell = ({ connected }: { connected: boolean }) =>
    dispatch(shellActions.setNetworkStatus(connected));

  const network = nativeBridge.getPlugin('Network');
  // Until the device answers, the network counts as connected.
  network.getStatus().then(tell, () => {});
  network.addListener('networkStatusChange', tell);
}
