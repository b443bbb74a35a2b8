/*
 * Renews the reminders on Android when the app's screens mount, and again whenever
 * runReminderMaintenance is set. The flag works as a request that the effect clears before it does
 * the work.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useSelector, useStore } from 'react-redux';
import { selectNotificationSettings, setNotificationSettings } from '../../../shell/state';
import { commonMessages } from '../../../vocabulary';
import { nativeBridge } from '../../native';
import type { AppStore } from '../../store';

/** Android repeats no reminder by itself, so a new week of them is set while the app is in use. */
export function ReminderMaintenance() {
  const store = useStore() as unknown as AppStore;
  const { formatMessage } = useIntl();
  const { runReminderMaintenance } = useSelector(selectNotificationSettings);

  useEffect(() => {
    if (runReminderMaintenance) {
      // Clearing the flag changes a dependency, so the effect runs a second time and then takes
      // the branch below.
      store.dispatch(setNotificationSettings({ runReminderMaintenance: false }));
    } else if (nativeBridge.isNative && nativeBridge.platform === 'android') {
      // Texts are formatted here because hooks are out of reach in renewReminders. A new language
      // changes formatMessage, which renews the reminders with the new texts.
      const texts = {
        title: formatMessage(commonMessages.symptomTrackerReminderTitle),
        body: formatMessage(commonMessages.symptomTrackerReminderBody),
      };
      void import('./renewReminders').then(({ renewReminders }) => renewReminders(store, texts));
    }
  }, [runReminderMaintenance, store, formatMessage]);
  return null;
}
