import { extendQueryClient, queryClient } from '@/core/query';
import type { Audience, DeviceGeolocation } from './covidAppState';

/** Settings of the device that the restored query cache may contain. */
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
