import { analyticsClient } from '@/core/analytics';
import { appContextStorage } from '@/core/appContext';
import { onSignOut } from '@/core/session';
import type { AppStore } from '@/core/store';
import { cancelReminderNotifications } from '@/state';

/** What a sign-out ends beyond the session itself, before the page is left. */
export function cleanUpOnSignOut({ persistor }: Pick<AppStore, 'persistor'>): void {
  onSignOut(appContextStorage.clear);
  onSignOut(() => persistor.flush());
  onSignOut(cancelReminderNotifications);
  onSignOut(() => analyticsClient.reset());
}
