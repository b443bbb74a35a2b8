import { newId } from '@/vocabulary';
import type { PersistStorage } from './persistStorage';

const infix = '.unreadable';

/** Whether the key belongs to a damaged entry that `setAside` has moved. */
export const isSetAside = (key: string) => key.includes(infix);

/** Moves a damaged entry to a new, unique key, so that it never overwrites an earlier one. */
export async function setAside(
  storage: Pick<PersistStorage, 'setItem' | 'removeItem'>,
  key: string,
  entry: unknown,
): Promise<void> {
  await storage.setItem(`${key}${infix}.${newId()}`, entry);
  await storage.removeItem(key);
}
