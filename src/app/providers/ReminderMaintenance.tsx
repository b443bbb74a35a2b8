import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { useAppSelector, useAppStore } from '@/core/store';
import { selectNotificationSettings, setNotificationSettings } from '@/state';
import { commonMessages } from '@/vocabulary';

/**
 * On Android the app schedules seven single reminders, because Android cannot repeat one. This
 * component renews the seven reminders.
 */
export function ReminderMaintenance() {
  const store = useAppStore();
  const { formatMessage } = useIntl();
  const { runReminderMaintenance } = useAppSelector(selectNotificationSettings);

  useEffect(() => {
    if (runReminderMaintenance) {
      store.dispatch(setNotificationSettings({ runReminderMaintenance: false }));
    } else if (nativeBridge.isNative && nativeBridge.platform === 'android') {
      const texts = {
        title: formatMessage(commonMessages.symptomTrackerReminderTitle),
        body: formatMessage(commonMessages.symptomTrackerReminderBody),
      };
      void import('./renewReminders').then(({ renewReminders }) => renewReminders(store, texts));
    }
  }, [runReminderMaintenance, store, formatMessage]);
  return null;
}
