import { newId } from '@/vocabulary';
import type { PersistStorage } from './persistStorage';

const infix = '.unreadable';

/** Whether the key is that of a damaged entry. */
export const isSetAside = (key: string) => key.includes(infix);

/** Moves a damaged entry to a key of its own, so that it never replaces an earlier copy. */
export async function setAside(
  storage: Pick<PersistStorage, 'setItem' | 'removeItem'>,
  key: string,
  entry: unknown,
): Promise<void> {
  await storage.setItem(`${key}${infix}.${newId()}`, entry);
  await storage.removeItem(key);
}
