import type { RootState } from '../store/rootState';

export function selectLocale(root: RootState): string {
  return root.get('language').locale;
}
