import { appLogger } from '@/vocabulary';

export function canStore(): boolean {
  try {
    localStorage.setItem('test', 'test');
    localStorage.removeItem('test');
    return true;
  } catch {
    appLogger.debug('User is using a browser that does not support local storage');
    return false;
  }
}
