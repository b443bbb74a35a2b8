import { type FieldPath, flushPendingChanges } from '@/core/forms';
import { useAppStore } from '@/core/store';
import { selectPageValidity } from './pageSelectors';
import type { PageValidity } from './pageValidity';

/**
 * Returns a function that validates all pages in order, including debounced changes that have not
 * reached the store yet.
 */
export function useCheckedPages(form: FieldPath): () => PageValidity[] {
  const store = useAppStore();
  return () => {
    flushPendingChanges();
    const pages = Object.values(selectPageValidity(form)(store.getState()));
    return pages.sort((one, other) => one.pageNumber - other.pageNumber);
  };
}
