import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { type Drug, searchDrugs, suggestSpellings } from './drugTerminology';

export type DrugResults = {
  status: 'idle' | 'loading' | 'failed' | 'ready';
  drugs: readonly Drug[];
  /** Similar spellings, when no drug was found. */
  suggestions?: readonly string[];
};

const minimumLength = 2;

/**
 * Searches for drugs as the user types. Only one request runs at a time. Once it has finished, the
 * latest text is searched and those typed in between are skipped.
 */
export function useDrugSearch() {
  const [results, setResults] = useState<DrugResults>({ status: 'idle', drugs: [] });
  const latest = useRef('');
  const isLocked = useRef(false);

  // `flushSync` also runs the effects at once. An arrow key that is pressed before the effects of
  // Autocomplete have run would highlight the wrong option.
  const show = (found: DrugResults) => flushSync(() => setResults(found));

  async function search(typed: string): Promise<void> {
    const text = typed.trim();
    latest.current = text;
    if (text.length < minimumLength) return setResults({ status: 'idle', drugs: [] });
    setResults(({ drugs }) => ({ status: 'loading', drugs }));
    if (isLocked.current) return;

    isLocked.current = true;
    const drugs = await searchDrugs(text).catch(() => undefined);
    isLocked.current = false;
    // Show these results even when the text has changed, until the next search replaces them.
    show({ status: 'loading', drugs: drugs ?? [] });
    if (latest.current !== text) return search(latest.current);
    if (!drugs) return show({ status: 'failed', drugs: [] });
    if (drugs.length > 0) return show({ status: 'ready', drugs });

    const suggestions = await suggestSpellings(text).catch(() => []);
    if (latest.current === text) show({ status: 'ready', drugs, suggestions });
  }

  return { results, search: (text: string) => void search(text) };
}
