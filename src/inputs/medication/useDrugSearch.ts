import { useRef, useState } from 'react';
import { type Drug, searchDrugs, suggestSpellings } from './drugTerminology';

export type DrugResults = {
  status: 'idle' | 'loading' | 'failed' | 'ready';
  drugs: readonly Drug[];
  /** Other spellings, when no drug was found. */
  suggestions?: readonly string[];
};

const minimumLength = 2;

/** One search is in flight at a time; of the texts typed meanwhile only the latest follows it. */
export function useDrugSearch() {
  const [results, setResults] = useState<DrugResults>({ status: 'idle', drugs: [] });
  const latest = useRef('');
  const isLocked = useRef(false);

  async function search(typed: string): Promise<void> {
    const text = typed.trim();
    latest.current = text;
    if (text.length < minimumLength) return setResults({ status: 'idle', drugs: [] });
    setResults(({ drugs }) => ({ status: 'loading', drugs }));
    if (isLocked.current) return;

    isLocked.current = true;
    const drugs = await searchDrugs(text).catch(() => undefined);
    isLocked.current = false;
    // Even the hits of an outdated text show, until those of the latest replace them.
    setResults({ status: 'loading', drugs: drugs ?? [] });
    if (latest.current !== text) return search(latest.current);
    if (!drugs) return setResults({ status: 'failed', drugs: [] });
    if (drugs.length > 0) return setResults({ status: 'ready', drugs });

    const suggestions = await suggestSpellings(text).catch(() => []);
    if (latest.current === text) setResults({ status: 'ready', drugs, suggestions });
  }

  return { results, search: (text: string) => void search(text) };
}
