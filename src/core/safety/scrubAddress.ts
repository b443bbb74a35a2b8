import { hideSecrets } from '@/vocabulary';

/** An address for the logs: without its query, its fragment and the tokens in its path. */
export function scrubAddress(address: string): string {
  return hideSecrets(address.replace(/[?#].*$/s, ''));
}
