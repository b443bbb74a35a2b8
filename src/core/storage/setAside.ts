import { newId } from '@/vocabulary';
import type { PersistStorage } from './persistStorage';

/** The start of the keys under which the damaged versions of an entry are kept. */
export const asidePrefix = (key: string) => `${key}.unreadable`;

/** Moves a damaged entry to a key of its own, so that it never replaces an earlier copy. */
export async function setAside(
  storage: Pick<PersistStorage, 'setItem' | 'removeItem'>,
  key: string,
  entry: unknown,
): Promise<void> {
  await storage.setItem(`${asidePrefix(key)}.${newId()}`, entry);
  await storage.removeItem(key);
}
