import { extendQueryClient, queryClient } from '@/core/query';
import type { Audience, DeviceGeolocation } from './covidAppState';

/** The device's settings in the query cache. A setting that the cache lacks is undefined. */
export type CachedAppValues = {
  audience?: Audience;
  askShareLocation?: boolean;
  province?: unknown;
  coordinates?: DeviceGeolocation;
};

export function readCachedAppValues(): CachedAppValues {
  const cache = extendQueryClient(queryClient);
  return {
    audience: cache.readJson('audience'),
    askShareLocation: cache.readJson('askShareLocation'),
    province: cache.readJson('province'),
    coordinates: cache.readJson('coordinates'),
  };
}

export function cachedAppValuesRead(values: CachedAppValues) {
  return { type: 'omv/cachedAppValuesRead', values } as const;
}
