import type { CachedAppValues } from './cachedAppValues';
import type { Audience, CovidAppState } from './covidAppState';
import { editionRegion, initialAppState } from './initialAppState';
import {
  givesAdvice,
  givesStatus,
  isSelfCheckAction,
  ownResponses,
  raiseTime,
} from './lastSelfCheck';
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
  const datesOf = (isOfKind: (actionId: string, tags?: Audience) => boolean) =>
    ownResponses(slice.responseIndex, isOfKind).map(({ date }) => date);

  return {
    ...slice,
    lastSelfCheckDateTime: raiseTime(slice.lastSelfCheckDateTime, datesOf(isSelfCheckAction)),
    // Prefer the stored dates, because those in the response index may come from a wrong clock.
    lastSelfAssessmentDateTime:
      slice.lastSelfAssessmentDateTime ?? raiseTime(undefined, datesOf(givesAdvice)),
    lastStatusCheckInDateTime:
      slice.lastStatusCheckInDateTime ?? raiseTime(undefined, datesOf(givesStatus)),
    audience: normalizeAudience((isInitialAudience && audience) || slice.audience),
    askShareLocation: askShareLocation ?? slice.askShareLocation,
    province: editionRegion ?? slice.province ?? readRegionTag(province) ?? null,
    geolocation: coordinates?.timestamp ? coordinates : slice.geolocation,
  };
}

function readRegionTag(tag: unknown): string | undefined {
  return typeof tag === 'string' && tag.startsWith('region:') ? tag.split(':')[1] : undefined;
}
