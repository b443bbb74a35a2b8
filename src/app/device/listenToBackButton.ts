import { nativeBridge } from '@/core/native';
import { type AppStore, goBack } from '@/core/store';
import { closeTopLayer } from './topLayer';

/**
 * Makes the device's back button close the layer on top, or else go back in the history. On the
 * screen that was opened by the first navigation after the start of the app, it exits the app.
 */
export function listenToBackButton({ history, dispatch }: AppStore): void {
  let firstPlace: string | undefined;
  const stopListening = history.listen(({ location }) => {
    firstPlace = location.key;
    stopListening();
  });

  const app = nativeBridge.getPlugin('App');
  app.addListener('backButton', () => {
    if (closeTopLayer()) return;
    if (history.location.key === firstPlace) void app.exitApp();
    dispatch(goBack());
  });
}
