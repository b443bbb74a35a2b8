import { extendQueryClient, queryClient } from '@/core/query';
import type { RawQuestionnaireResponse } from '@/fhir';
import type { Audience, DeviceGeolocation } from './covidAppState';

/** What the restored query cache may tell of the device. */
export type CachedAppValues = {
  /** The answered questionnaires of the device's self-check bundle. */
  responses: readonly { reference: string; authored?: string }[];
  audience?: Audience;
  askShareLocation?: boolean;
  province?: unknown;
  coordinates?: DeviceGeolocation;
};

export function readCachedAppValues(): CachedAppValues {
  const cache = extendQueryClient(queryClient);
  const [selfCheckBundle] = cache.readBundleFragments();
  const answered = (selfCheckBundle?.entry ?? [])
    .map(({ resource }) => resource as RawQuestionnaireResponse)
    .filter(({ resourceType }) => resourceType === 'QuestionnaireResponse');
  return {
    responses: answered.map(({ id, authored }) => ({
      reference: `QuestionnaireResponse/${id}`,
      authored,
    })),
    audience: cache.readJson('audience'),
    askShareLocation: cache.readJson('askShareLocation'),
    province: cache.readJson('province'),
    coordinates: cache.readJson('coordinates'),
  };
}

export function cachedAppValuesRead(values: CachedAppValues) {
  return { type: 'omv/cachedAppValuesRead', values } as const;
}
