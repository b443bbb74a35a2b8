import { useState } from 'react';
import { nextInputId } from '../basics/nextInputId';
import type { CheckboxEntries, CheckboxEntry } from './checkboxEntries';

/** Keeps the options that the user adds. An empty one disappears when the answers change. */
export function useOwnEntries(answers: CheckboxEntries, stored: unknown) {
  const [begun, setBegun] = useState<{ ids: string[]; over: unknown }>({ ids: [], over: stored });
  const ids = begun.ids.filter((id) => id in answers || begun.over === stored);
  const blank = ids
    .filter((id) => !(id in answers))
    .map((id): CheckboxEntry => ({ id, value: { checked: false, code: '', display: '' } }));
  return {
    ids,
    blank,
    add: () => setBegun({ ids: [...ids, nextInputId()], over: stored }),
  };
}
