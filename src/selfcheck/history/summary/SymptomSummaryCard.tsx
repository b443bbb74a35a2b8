import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectSymptomTrackerEntries, selectVaccineAdverseEventEntries } from '../historyEntries';
import type { SummaryOptions } from './EntrySummary';

// Lazy: the summary loads the questionnaire engine, which is not needed without entries.
export const loadEntrySummary = () => import('./EntrySummary');

/**
 * Shows the symptoms of the newest check-in and a link to the history. Renders nothing before the
 * first check-in.
 */
export function SymptomSummaryCard(options: SummaryOptions) {
  const [entry] = useAppSelector(
    options.isVaccineSymptoms ? selectVaccineAdverseEventEntries : selectSymptomTrackerEntries,
  );
  if (!entry) return null;
  return <LazyComponent {...options} entry={entry} loadComponent={loadEntrySummary} hideLoading />;
}
