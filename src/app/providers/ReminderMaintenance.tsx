/*
 * Renders nothing and works through one effect, which treats `runReminderMaintenance` as a signal.
 * A raised flag is only lowered; that change runs the effect again, and this second run does the
 * check. Outside the native app no check takes place.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { useAppSelector, useAppStore } from '@/core/store';
import { selectNotificationSettings, setNotificationSettings } from '@/state';
import { appLogger, commonMessages } from '@/vocabulary';

/**
 * After each start, resume and change of the language, checks the daily reminder and whether the
 * device still lets the app show notifications.
 */
export function ReminderMaintenance() {
  const store = useAppStore();
  const { formatMessage } = useIntl();
  const { runReminderMaintenance } = useAppSelector(selectNotificationSettings);

  useEffect(() => {
    if (runReminderMaintenance) {
      store.dispatch(setNotificationSettings({ runReminderMaintenance: false }));
    } else if (nativeBridge.isNative) {
      // `formatMessage` changes with the language, which runs the effect again with the new texts.
      const texts = {
        title: formatMessage(commonMessages.symptomTrackerReminderTitle),
        body: formatMessage(commonMessages.symptomTrackerReminderBody),
      };
      // Loaded on demand, so browsers never fetch it. The `catch` covers a failed import as well
      // as a failed sync.
      import('@/shell/reminders/syncReminders')
        .then(({ syncReminders }) => syncReminders(store, texts))
        .catch((error) =>
          appLogger.warn(error, '[Reminder Maintenance] Error setting symptom tracker reminder'),
        );
    }
  }, [runReminderMaintenance, store, formatMessage]);
  return null;
}
