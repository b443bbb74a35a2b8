import { delay } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { cachePersistor } from './queryClient';

const deadlineInMs = 3000;

/** Resolves after the restore or a timeout. A restore that finishes later still fills the cache. */
export async function restoreQueryCache(): Promise<void> {
  const deadline = delay(deadlineInMs);
  try {
    await Promise.race([cachePersistor.restore(), deadline]);
  } catch (error) {
    appLogger.error(error, 'The query cache failed to restore');
  }
}
