import { useLogEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { registerPushNotifications, requestPushPermission } from '@/shell/reminders';
import { NotificationPermission, setOnboarded } from '@/state';
import { appLogger } from '@/vocabulary';

/**
 * Lets the device ask whether it may show notifications. Either answer ends the introduction; when
 * there is none, it stays open, so that the person can try again.
 */
export function useNotificationOptIn(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();

  return async () => {
    try {
      const permission = await requestPushPermission(NotificationPermission.NotSet, dispatch, {
        logEvent,
      });
      if (permission === NotificationPermission.Granted) await registerPushNotifications(dispatch);
      dispatch(setOnboarded(true));
    } catch (error) {
      appLogger.error(error, 'Failed to turn on notifications');
    }
  };
}
