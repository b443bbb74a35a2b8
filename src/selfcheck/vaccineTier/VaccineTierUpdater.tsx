/*
 * Renders nothing and refreshes the vaccine tags in the store as a side effect of being mounted.
 * It collects the last screening and the plan's action, has `rerunVaccineScreening` score them,
 * and merges the results into the audience.
 */
import { useEffect, useEffectEvent } from 'react';
import { useQueryClient } from '@/core/query';
import { useAppSelector, useAppStore } from '@/core/store';
import type { RawCarePlan } from '@/fhir';
import { usePlanDefinitionBundle } from '@/shell/bundle';
import {
  selectAudience,
  selectContentStatus,
  selectProvince,
  selectVaccineScreeningResponses,
  setAudience,
} from '@/state';
import { appLogger, selfCheckConstants } from '@/vocabulary';
import { buildActionTask } from '../action';
import { mergeVaccineAudiences } from './mergeVaccineAudiences';
import { rerunVaccineScreening } from './rerunVaccineScreening';

/**
 * Scores the last vaccine screening again by the current rules, once, on mount. Does nothing if the
 * region's PlanDefinition is not in the cache by then.
 */
export function VaccineTierUpdater() {
  const client = useQueryClient();
  const store = useAppStore();
  const { bundle, plandefinition, related } = usePlanDefinitionBundle(
    useAppSelector(selectProvince),
    useAppSelector(selectContentStatus),
  );

  // An effect event may read the bundle without being a dependency of the effect, which therefore
  // runs for the mount alone.
  const update = useEffectEvent(async (leaving: AbortSignal) => {
    const screening = selectVaccineScreeningResponses(store.getState()).at(-1);
    // A device without any vaccine tag, such as 'vaccine:screening:tier1', has no tier to update.
    const hasTier = selectAudience(store.getState()).some((tag) => tag.includes('vaccine'));
    const carePlan = bundle?.filterEntry<RawCarePlan>('CarePlan')[0];
    const action = plandefinition?.action?.find(
      ({ id }) => id === selfCheckConstants.VACCINE_SCREENING_ACTION_ID,
    );
    if (!screening || !hasTier || !carePlan || !plandefinition || !action) return;

    try {
      const task = buildActionTask(action, carePlan, plandefinition);
      const results = await rerunVaccineScreening(client, store, task, related, screening);
      // Without results the old tier stays. The signal is checked after the wait, since the
      // component may have unmounted meanwhile.
      if (!results || leaving.aborted) return;
      // The audience is read again here, so tags that changed during the wait are not overwritten.
      const audience = mergeVaccineAudiences(results, selectAudience(store.getState()));
      store.dispatch(setAudience(audience));
    } catch (error) {
      appLogger.error(error, 'Error updating vaccine tiers: ');
    }
  });

  useEffect(() => {
    const leaving = new AbortController();
    void update(leaving.signal);
    return () => leaving.abort();
  }, []);
  return null;
}
