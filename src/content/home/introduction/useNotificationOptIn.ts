import { useLogEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { registerPushNotifications, requestPushPermission } from '@/shell/reminders';
import { NotificationPermission, setOnboarded } from '@/state';
import { appLogger } from '@/vocabulary';

/**
 * Returns a function that asks for permission to show notifications. The introduction ends whether
 * the person allows or refuses them. If asking fails, it stays open for another attempt.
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
