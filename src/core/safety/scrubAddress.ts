import { hideSecrets } from '@/vocabulary';

/** Removes the query string, the fragment and the tokens in the path from a URL, for the logs. */
export function scrubAddress(address: string): string {
  return hideSecrets(address.replace(/[?#].*$/s, ''));
}
