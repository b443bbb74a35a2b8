import { useEffect } from 'react';
import { type FeedQuery, useFeedQuery } from '@/feed';
import { selfCheckConstants } from '@/vocabulary';
import { adverseEventAdviceQuery, priorityGroupQuery } from './resultQueries';

type Result = { query: FeedQuery; loadScreen: () => Promise<unknown> };

const resultsByAction = new Map<string, Result>([
  [
    selfCheckConstants.VACCINE_SCREENING_ACTION_ID,
    { query: priorityGroupQuery, loadScreen: () => import('./ScreeningResultScreen') },
  ],
  [
    selfCheckConstants.VACCINE_ADVERSE_EVENTS_ACTION_ID,
    { query: adverseEventAdviceQuery, loadScreen: () => import('./AdverseEventsResultScreen') },
  ],
]);

/**
 * Preloads the result screen of a vaccine action and its feed, in case the network is gone later.
 */
export function usePreloadVaccineResult(actionId: string): void {
  const result = resultsByAction.get(actionId);
  useFeedQuery(result?.query ?? {}, { skip: !result });
  useEffect(() => {
    if (!result) return;
    // A failed import is reported later, by the screen that needs it.
    void Promise.allSettled([
      result.loadScreen(),
      import('../hub/VaccinesHubScreen'),
      import('../hub/VaccineStatusCard'),
    ]);
  }, [result]);
}
