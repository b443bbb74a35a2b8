import { newId } from '@/vocabulary';
import { readLocalStorage, writeLocalStorage } from '../storage';

const key = 'signOutMark';

/** Changes whenever a user's data leave the device. A page that knows an older one is outdated. */
export const signOutMark = {
  read: () => readLocalStorage<string | null>(key, null),
  renew: () => writeLocalStorage(key, newId()),
};
