/*
 * Lets the user switch push notifications and a daily symptom tracker reminder on or off and
 * choose the reminder's time. The hook holds the effects: it asks for the system's permission
 * before switching anything on, calls the reminder functions, and logs or shows failures. The
 * dialog holds what is not yet saved, namely the time in the picker and whether it may be saved.
 * The switches follow the store, so they move only when an operation has updated it, not at the
 * click itself.
 */
import { styled } from '@mui/material/styles';
import { DateTime } from 'luxon';
import { useSnackbar } from 'notistack';
import { useState } from 'react';
import { defineMessages, FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { useLogEvent } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  makeSelectFeatureFlag,
  NotificationPermission,
  selectAllowsPush,
  selectNotificationSettings,
  setNotificationSettings,
} from '@/state';
import { Button, Heading2 } from '@/ui';
import { appLogger, commonMessages } from '@/vocabulary';
import {
  cancelSymptomTrackerReminder,
  ReminderTimePicker,
  registerPushNotifications,
  requestPushPermission,
  scheduleSymptomTrackerReminder,
  unregisterPushNotifications,
} from '../reminders';
import { settingsMessages } from '../settingsMessages';
import { SwitchRow } from '../widgets';
import { type DialogControl, SwitchesDialog } from './SettingsDialog';

const messages = defineMessages({
  reminderNotSet: {
    id: 'omv.containers.settings.reminderNotSet',
    defaultMessage: 'The reminder could not be set. Please try again.',
  },
});

const SaveRow = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'flex-end',
  marginTop: theme.spacing(2),
}));

/**
 * Takes the activity first and returns the error handler, so that it can be passed straight to
 * `catch` or `then`. It only logs; the user sees nothing unless the caller also calls `showError`.
 */
const warn = (activity: string) => (error: unknown) =>
  appLogger.warn(error, `[Notification Settings] Error ${activity}`);

function useNotificationSettings() {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const settings = useAppSelector(selectNotificationSettings);
  const allowsPush = useAppSelector(selectAllowsPush);
  // The stored settings can be on while the permission is missing, for instance after it was
  // withdrawn in the system's settings. Both switches therefore show as on only if the permission
  // is granted too.
  const isGranted = settings.permission === NotificationPermission.Granted;
  const isReminderOn = isGranted && settings.symptomTracker;

  // The message's id serves as the snackbar's key, and together with `preventDuplicate` it keeps
  // repeated failures from stacking up the same text.
  function showError(message: MessageDescriptor): void {
    enqueueSnackbar(formatMessage(message), {
      key: message.id,
      variant: 'error',
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      preventDuplicate: true,
      // Screen readers already get the snackbar's text from the live region.
      SnackbarProps: { 'aria-hidden': true },
    });
  }

  // Runs `turnOn` only once the permission is granted; otherwise it explains the refusal and
  // leaves the settings alone. The second argument of `then` handles a failed request only, so
  // `turnOn` has to deal with its own errors, as the callers below do with `catch`.
  function withPermission(turnOn: () => unknown): void {
    requestPushPermission(settings.permission, dispatch, { logEvent }).then((permission) => {
      if (permission === NotificationPermission.Granted) turnOn();
      else showError(settingsMessages.notificationPermissionDenied);
    }, warn('testing notification permissions'));
  }

  // Reads the stored setting, not the shown switch: without the permission, the switch is shown as
  // off even if its setting is on.
  function togglePush(): void {
    if (allowsPush) {
      unregisterPushNotifications(dispatch).catch(warn('unregistering from push notifications'));
    } else {
      withPermission(() =>
        registerPushNotifications(dispatch).catch(warn('registering for push notifications')),
      );
    }
  }

  /** Switches the reminder off, or on at the given time. Without a time, nothing is scheduled yet. */
  function toggleReminder(time: DateTime | null): void {
    // Tests the shown state, which includes the permission. A reminder that is stored as on but
    // lacks the permission thus takes the other branch, and a click asks for the permission again.
    if (isReminderOn) {
      cancelSymptomTrackerReminder(dispatch).catch(warn('canceling symptom tracker reminder'));
    } else {
      // Without a valid time, only the setting is switched on. That makes the time picker appear,
      // and the reminder is scheduled once the user picks a time and saves it.
      withPermission(() =>
        time?.isValid
          ? scheduleReminder(time)
          : dispatch(setNotificationSettings({ symptomTracker: true })),
      );
    }
  }

  // Uses just the hour and minute of the given time. For example, 08:30 picked yesterday becomes
  // 08:30 today, even if that moment has already passed.
  function scheduleReminder({ hour, minute }: DateTime): void {
    // Take today's date: the dialog may have been open since yesterday.
    const today = DateTime.now().set({ hour, minute });
    // The texts are formatted now, in the current language, and handed over as plain strings.
    scheduleSymptomTrackerReminder(today, dispatch, {
      title: formatMessage(commonMessages.symptomTrackerReminderTitle),
      body: formatMessage(commonMessages.symptomTrackerReminderBody),
    }).catch((error) => {
      // Unlike the other operations, a failure here is shown as well as logged, since the user may
      // otherwise count on a reminder that was never set.
      warn('setting symptom tracker reminder')(error);
      showError(messages.reminderNotSet);
    });
  }

  return {
    isPushOn: isGranted && allowsPush,
    isReminderOn,
    storedTime: settings.symptomTrackerTime,
    togglePush,
    toggleReminder,
    scheduleReminder,
  };
}

/** Works in the native app only. */
export function NotificationSettingsDialog({ open, onClose }: DialogControl) {
  const { formatMessage } = useIntl();
  const hasTracker = useAppSelector(makeSelectFeatureFlag('symptomTracker'));
  const hasAriaLabels = useAppSelector(makeSelectFeatureFlag('notificationsAriaLabels'));
  const { isPushOn, isReminderOn, storedTime, ...actions } = useNotificationSettings();
  // Read once, when the dialog mounts; later changes to the stored time don't move the picker. The
  // stored fields are set on today's date, and null means that no time has been chosen yet.
  const [time, setTime] = useState<DateTime | null>(() =>
    storedTime ? DateTime.now().set(storedTime) : null,
  );
  // True only after the user has changed the time to a valid one, so an unchanged time can't be
  // saved again.
  const [canSave, setCanSave] = useState(false);
  // Undefined leaves the attribute out, and the switch is then named by its visible text.
  const label = (text: MessageDescriptor) => (hasAriaLabels ? formatMessage(text) : undefined);

  function changeTime(next: DateTime | null): void {
    setTime(next);
    // The comparison with `true` also covers null, for which `next?.isValid` is undefined:
    // clearing the picker disables saving.
    setCanSave(next?.isValid === true);
  }

  // `isReminderOn` still has its value from before the click here, so a false value means that the
  // user is switching the reminder on.
  function toggleReminder(): void {
    actions.toggleReminder(time);
    // Switching on schedules the time that shows, which leaves nothing to save.
    if (!isReminderOn) setCanSave(false);
  }

  // Closes the dialog without waiting for the scheduling. If that fails later, the error appears
  // as a snackbar.
  function save(): void {
    if (time) actions.scheduleReminder(time);
    setCanSave(false);
    onClose();
  }

  return (
    <SwitchesDialog
      open={open}
      onClose={onClose}
      title={settingsMessages.notificationsSettings}
      description={settingsMessages.notificationsDescription}
    >
      <Heading2 text={settingsMessages.notificationsAlertsAndUpdates} />
      <SwitchRow
        isOn={isPushOn}
        aria-label={label(settingsMessages.notificationsSwitch)}
        onClick={actions.togglePush}
      >
        <FormattedMessage {...settingsMessages.notificationsAllow} tagName="span" />
        <FormattedMessage {...settingsMessages.notificationsRecommended} tagName="span" />
      </SwitchRow>
      {hasTracker && (
        <>
          <Heading2 text={settingsMessages.notificationsReminders} />
          <SwitchRow
            isOn={isReminderOn}
            aria-label={label(settingsMessages.notificationsSymptomTrackerSwitch)}
            onClick={toggleReminder}
          >
            <FormattedMessage {...commonMessages.symptomTracker} />
          </SwitchRow>
          {isReminderOn && (
            <>
              <ReminderTimePicker symptomTrackerTime={time} onChange={changeTime} />
              <SaveRow>
                <Button.Primary disabled={!canSave} text={commonMessages.save} onClick={save} />
              </SaveRow>
            </>
          )}
        </>
      )}
    </SwitchesDialog>
  );
}

export default NotificationSettingsDialog;
