import { createLock } from '@/core/storage';

const withLock = createLock();

/**
 * Changes the device's notifications one change at a time, in the order of the calls. Otherwise a
 * reminder that is still being scheduled would outlast a later switch-off or sign-out.
 */
export const inTurn = <Result>(change: () => Promise<Result>): Promise<Result> =>
  withLock('notifications', change);
