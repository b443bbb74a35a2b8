import { appLogger } from '@/vocabulary';
import { waitWithLimit } from '../requests/startTimeLimit';
import { cachePersistor } from './queryClient';

const deadlineInMs = 3000;

/** Resolves after the restore or a timeout. A restore that finishes later still fills the cache. */
export async function restoreQueryCache(): Promise<void> {
  try {
    await waitWithLimit(cachePersistor.restore(), deadlineInMs, () => undefined);
  } catch (error) {
    appLogger.error(error, 'The query cache failed to restore');
  }
}
