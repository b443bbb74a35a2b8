/*
 * Lets the person pick a time for a daily reminder, or decline. The picked time lives in the
 * screen's state until the button hands it to the function from `useSetReminder`, which asks for
 * permission, schedules the reminder and opens the hub. Mounting the screen already records in the
 * notification settings that the offer was made, and `TrackerCompleteScreen` reads that flag to
 * choose its next path.
 */
import { styled } from '@mui/material/styles';
import type { DateTime } from 'luxon';
import { useSnackbar } from 'notistack';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogEvent } from '@/core/analytics';
import { push, useAppDispatch, useAppSelector } from '@/core/store';
import { AlertBanner } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import {
  ReminderTimePicker,
  requestPushPermission,
  scheduleSymptomTrackerReminder,
} from '@/shell/reminders';
import {
  NotificationPermission,
  selectNotificationSettings,
  setNotificationSettings,
} from '@/state';
import { BodyText, Button, glyphs, Heading1, InheritColourIcon } from '@/ui';
import { appLogger, commonMessages } from '@/vocabulary';
import { ButtonColumn } from './ButtonColumn';
import { NoticeColumn } from './NoticeColumn';
import { trackerReminderMessages as messages } from './trackerReminderMessages';

const hubPath = '/selfcheck';

const Bell = styled(InheritColourIcon)(({ theme }) => ({
  color: theme.palette.primary.main,
  fontSize: 150,
}));

/**
 * Returns a function that sets the daily reminder and then opens the self-check hub. If the reminder
 * could not be set, a snackbar says so.
 */
function useSetReminder(): (time: DateTime) => Promise<void> {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { permission } = useAppSelector(selectNotificationSettings);

  return async (time) => {
    try {
      // Permission has to be settled before anything is scheduled. Both calls are awaited inside
      // the `try`, so a rejection of either one ends in the `catch` below.
      const answer = await requestPushPermission(permission, dispatch, { logEvent });
      if (answer === NotificationPermission.Granted) {
        await scheduleSymptomTrackerReminder(time, dispatch, {
          title: formatMessage(commonMessages.symptomTrackerReminderTitle),
          body: formatMessage(commonMessages.symptomTrackerReminderBody),
        });
      } else {
        // A refusal is an ordinary answer and not an exception, so it gets a warning of its own
        // and no log entry.
        enqueueSnackbar(formatMessage(messages.refused), { variant: 'warning' });
      }
    } catch (error) {
      appLogger.error(error, 'Unable to set up symptom tracker reminder');
      enqueueSnackbar(formatMessage(messages.failed), { variant: 'error' });
    }
    // Runs after success, refusal and failure alike, because the `catch` does not throw again.
    // Nobody is kept on this screen by a reminder that could not be set.
    dispatch(push(hubPath));
  };
}

/** Offers a daily reminder. After the first visit the screen is not offered again. */
export function TrackerReminderScreen() {
  const dispatch = useAppDispatch();
  const setReminder = useSetReminder();
  // Null until the picker reports a time. The button stays disabled for null and for an invalid
  // `DateTime`, so `setReminder` gets valid times only.
  const [time, setTime] = useState<DateTime | null>(null);
  // Done on mount and not in the button handlers, so that leaving by the Back button also counts
  // as having seen the offer.
  useEffect(() => {
    dispatch(setNotificationSettings({ skipSymptomTrackerReminder: true }));
  }, [dispatch]);

  return (
    <Screen title={messages.title}>
      <AlertBanner />
      <NoticeColumn as="main">
        <Bell icon={glyphs.bell} />
        <Heading1 text={messages.title} />
        <BodyText light text={messages.description} />
        <BodyText light text={messages.description2} />
        <ReminderTimePicker symptomTrackerTime={time} onChange={setTime} />
        <ButtonColumn>
          <Button.Primary
            centered
            text={messages.setReminder}
            disabled={!time?.isValid}
            onClick={() => time && setReminder(time)}
          />
          <Button.Secondary centered text={commonMessages.noThanks} to={hubPath} />
        </ButtonColumn>
      </NoticeColumn>
    </Screen>
  );
}

export default TrackerReminderScreen;
