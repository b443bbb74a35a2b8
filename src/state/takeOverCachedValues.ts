import type { CachedAppValues } from './cachedAppValues';
import type { CovidAppState } from './covidAppState';
import { initialAppState } from './initialAppState';
import { latestTime } from './latestTime';
import { normalizeAudience } from './normalizeAudience';

/** What the cache remembers fills in only what nobody has chosen since. */
export function takeOverCachedValues(
  slice: CovidAppState,
  { responses, audience, askShareLocation, province, coordinates }: CachedAppValues,
): CovidAppState {
  const ownResponses = responses.filter(({ reference }) => !isIncognito(slice, reference));
  const isInitialAudience = slice.audience.join() === initialAppState.audience.join();
  const isInitialProvince = slice.province === initialAppState.province;

  return {
    ...slice,
    lastSelfCheckDateTime: latestTime([
      slice.lastSelfCheckDateTime,
      ...ownResponses.map(({ authored }) => authored),
    ]),
    audience: normalizeAudience((isInitialAudience && audience) || slice.audience),
    askShareLocation: askShareLocation ?? slice.askShareLocation,
    province: (isInitialProvince && readRegionTag(province)) || slice.province,
    geolocation: coordinates?.timestamp ? coordinates : slice.geolocation,
  };
}

function isIncognito({ responseIndex }: CovidAppState, reference: string): boolean {
  return Object.values(responseIndex)
    .flat()
    .some((entry) => entry.incognito && entry.responseReference === reference);
}

function readRegionTag(tag: unknown): string | undefined {
  return typeof tag === 'string' && tag.startsWith('region:') ? tag.split(':')[1] : undefined;
}
