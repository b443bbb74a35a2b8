import { createPendingChanges } from '@/core/storage';

// The id of the newest device registration request of all tabs. The `omv` slice holds the id too,
// but other tabs receive changes of the slice with a delay.
const shared = createPendingChanges<string>('deviceRegistration');

/** Marks a registration request as the newest of all tabs. */
export function markNewestRegistration(req: string): void {
  shared.add({ req });
}

/**
 * Whether no tab has sent a later registration request. Also true if the storage is full: the
 * reducer then still ignores replies to earlier requests of its own tab.
 */
export function isNewestRegistration(req: string): boolean {
  return (shared.read().req ?? req) === req;
}
