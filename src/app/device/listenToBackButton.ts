import { nativeBridge } from '@/core/native';
import { type AppStore, goBack } from '@/core/store';

/** On the first place that the app led to, the device's back button leaves the app. */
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
