/*
 * Reads the current language code from the `language` slice.
 */
import type { RootState } from '../store';

export function selectLocale(root: RootState): string {
  return root.get('language').locale;
}
