import { analyticsClient } from '@/core/analytics';
import { appContextStorage } from '@/core/appContext';
import { onSignOut } from '@/core/session';
import type { AppStore } from '@/core/store';
import { cancelAllReminders } from '@/shell/reminders';

/** What a sign-out ends beyond the session itself, before the page is left. */
export function cleanUpOnSignOut({ persistor }: Pick<AppStore, 'persistor'>): void {
  onSignOut(appContextStorage.clear);
  onSignOut(() => persistor.flush());
  onSignOut(cancelAllReminders);
  onSignOut(() => analyticsClient.reset());
}
