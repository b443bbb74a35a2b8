import { createPendingChanges } from '@/core/storage';

// The newest request id, for all tabs at once. The slice has it too, but reaches them with a delay.
const shared = createPendingChanges<string>('deviceRegistration');

/** Marks a registration request as the newest of all tabs. */
export function markNewestRegistration(req: string): void {
  shared.add({ req });
}

/** Also true when the storage is full. Then only the reducer compares the request ids. */
export function isNewestRegistration(req: string): boolean {
  return (shared.read().req ?? req) === req;
}
