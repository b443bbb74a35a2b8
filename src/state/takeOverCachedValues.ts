import type { CachedAppValues } from './cachedAppValues';
import type { CovidAppState } from './covidAppState';
import { editionRegion, initialAppState } from './initialAppState';
import { isSelfCheckAction, isStatusCheckIn, raiseTime } from './lastSelfCheck';
import { normalizeAudience } from './normalizeAudience';

/**
 * Fills fields of the slice from the query cache. Replaces the region and the tags only if they
 * still have their initial values.
 */
export function takeOverCachedValues(
  slice: CovidAppState,
  { audience, askShareLocation, province, coordinates }: CachedAppValues,
): CovidAppState {
  const isInitialAudience = slice.audience.join() === initialAppState.audience.join();

  return {
    ...slice,
    lastSelfCheckDateTime: raiseTime(
      slice.lastSelfCheckDateTime,
      ownDates(slice, isSelfCheckAction),
    ),
    // Prefer the stored date, because dates in the response index may come from a wrong clock.
    lastStatusCheckInDateTime:
      slice.lastStatusCheckInDateTime ?? raiseTime(undefined, ownDates(slice, isStatusCheckIn)),
    audience: normalizeAudience((isInitialAudience && audience) || slice.audience),
    askShareLocation: askShareLocation ?? slice.askShareLocation,
    province: editionRegion ?? slice.province ?? readRegionTag(province) ?? null,
    geolocation: coordinates?.timestamp ? coordinates : slice.geolocation,
  };
}

/**
 * Returns the dates of the user's responses from the index. Unlike the query cache, the index has
 * no responses from interrupted submits.
 */
function ownDates(
  { responseIndex }: CovidAppState,
  counts: (actionId: string) => boolean,
): string[] {
  return Object.entries(responseIndex)
    .flatMap(([actionId, entries]) => (counts(actionId) ? entries : []))
    .flatMap(({ date, incognito }) => (incognito ? [] : date));
}

function readRegionTag(tag: unknown): string | undefined {
  return typeof tag === 'string' && tag.startsWith('region:') ? tag.split(':')[1] : undefined;
}
