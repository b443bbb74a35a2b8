import { type FieldPath, flushPendingChanges } from '@/core/forms';
import { useAppStore } from '@/core/store';
import { selectPageValidity } from './pageSelectors';
import type { PageValidity } from './pageValidity';

/** Checks all pages, with what was typed a moment ago, when a person asks to go on or to submit. */
export function useCheckedPages(form: FieldPath): () => PageValidity[] {
  const store = useAppStore();
  return () => {
    flushPendingChanges();
    const pages = Object.values(selectPageValidity(form)(store.getState()));
    return pages.sort((one, other) => one.pageNumber - other.pageNumber);
  };
}
