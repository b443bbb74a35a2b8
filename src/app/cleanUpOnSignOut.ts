/*
 * Hooks the clean-up of the store, the stored organisation, the reminders and the analytics client
 * into the sign-out, one callback for each step.
 */
import { analyticsClient } from '@/core/analytics';
import { appContextStorage } from '@/core/appContext';
import { shellActions } from '@/core/appState';
import { onSignOut } from '@/core/session';
import { type AppStore, discardUnreadSlice } from '@/core/store';
import { cancelAllReminders } from '@/shell/reminders';
import { forgetOpenedFeedItems, forgetOrganizationWindows } from '@/state';

/** Registers the clean-up that runs at a sign-out, before the browser leaves the page. */
export function cleanUpOnSignOut({
  persistor,
  dispatch,
}: Pick<AppStore, 'persistor' | 'dispatch'>): void {
  onSignOut(() => dispatch(shellActions.userSignedOut()));
  onSignOut(appContextStorage.clear);
  onSignOut(() => dispatch(forgetOrganizationWindows()));
  onSignOut(() => dispatch(forgetOpenedFeedItems()));
  onSignOut(discardUnreadSlice('unread'));
  // Writes the pending state out at once, since leaving the page could cut off a delayed write. It
  // belongs after the dispatches above, whose changes it has to save.
  onSignOut(() => persistor.flush());
  onSignOut(cancelAllReminders);
  onSignOut(() => analyticsClient.reset());
}
