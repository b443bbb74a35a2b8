import { watchForSignOut } from '@/core/session';
import { createLock } from '@/core/storage';

const withLock = createLock();

/**
 * Changes the device's notifications one change at a time, in the order of the calls. Otherwise a
 * reminder that is still being scheduled would outlast a later switch-off or sign-out.
 * `hasSignedOut` tells the change whether somebody has signed out since the call.
 */
export function inTurn<Result>(
  change: (hasSignedOut: () => boolean) => Promise<Result>,
): Promise<Result> {
  const hasSignedOut = watchForSignOut();
  return withLock('notifications', () => change(hasSignedOut));
}
