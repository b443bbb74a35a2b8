import { nativeBridge } from '../../native';
import { type AppStore, goBack } from '../../store';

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
