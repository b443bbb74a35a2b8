import { useStore } from 'react-redux';
import { type FieldPath, flushPendingChanges } from '../../../core/forms';
import type { RootState } from '../../../core/store';
import { selectPageValidity } from './pageSelectors';
import type { PageValidity } from './pageValidity';

/** Checks all pages, with what was typed a moment ago, when a person asks to go on or to submit. */
export function useCheckedPages(form: FieldPath): () => PageValidity[] {
  const store = useStore<RootState>();
  return () => {
    flushPendingChanges();
    return Object.values(selectPageValidity(form)(store.getState()));
  };
}
