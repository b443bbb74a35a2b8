import { useState } from 'react';
import { nextInputId } from '../basics/nextInputId';
import type { CheckboxEntry } from './checkboxEntries';

/**
 * Keeps the options that the user has added and not yet typed. They disappear when the answers
 * change. The one that the user types in is among the answers from then on.
 */
export function useBlankEntries(stored: unknown) {
  const [added, setAdded] = useState<{ ids: string[]; over: unknown }>({ ids: [], over: stored });
  const ids = added.over === stored ? added.ids : [];
  return {
    entries: ids.map((id): CheckboxEntry => ({ id, value: { checked: false, display: '' } })),
    add: () => setAdded({ ids: [...ids, nextInputId()], over: stored }),
  };
}
