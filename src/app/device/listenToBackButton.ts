import { nativeBridge } from '@/core/native';
import { type AppStore, goBack } from '@/core/store';

/**
 * Makes the device's back button go back in the history. On the screen that was opened by the first
 * navigation after the start of the app, the button exits the app.
 */
export function listenToBackButton({ history, dispatch }: AppStore): void {
  let firstPlace: string | undefined;
  const stopListening = history.listen(({ location }) => {
    firstPlace = location.key;
    stopListening();
  });

  const app = nativeBridge.getPlugin('App');
  app.addListener('backButton', () => {
    if (history.location.key === firstPlace) void app.exitApp();
    dispatch(goBack());
  });
}
