import { createPendingChanges } from '@/core/storage';

// The id of the newest registration request of all tabs. The slice holds this id too, but a change
// of the slice reaches the other tabs with a delay.
const shared = createPendingChanges<string>('deviceRegistration');

/** Marks a registration request as the newest of all tabs. */
export function markNewestRegistration(req: string): void {
  shared.add({ req });
}

/** Also true when the storage is full. Then only the reducer compares the request ids. */
export function isNewestRegistration(req: string): boolean {
  return (shared.read().req ?? req) === req;
}
