import { cancelReminderNotifications } from '../../shell/state';
import { analyticsClient } from '../analytics';
import { onSignOut } from '../session';
import type { AppStore } from '../store';

/** What a sign-out ends beyond the session itself, before the page is left. */
export function cleanUpOnSignOut({ persistor }: Pick<AppStore, 'persistor'>): void {
  onSignOut(() => persistor.flush());
  onSignOut(cancelReminderNotifications);
  onSignOut(() => analyticsClient.reset());
}
