import { createPendingChanges } from '@/core/storage';

// The slice has the newest request id too, but it reaches other tabs only after a delay.
const shared = createPendingChanges<string>('deviceRegistration');

/** Marks a registration request as the newest of all tabs. */
export function markNewestRegistration(req: string): void {
  shared.add({ req });
}

/** Also true when the storage is full: then only the slice's own check applies. */
export function isNewestRegistration(req: string): boolean {
  return (shared.read().req ?? req) === req;
}
