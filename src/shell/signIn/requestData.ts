import { performRequest, type RequestDescription, type RequestResult } from '@/core/requests';
import type { AppStore } from '@/core/store';

/** Sends a request from outside React and the sagas. Rejects on an empty reply too. */
export async function requestData<Data>(
  store: AppStore,
  description: RequestDescription,
): Promise<Data> {
  const { data, error } = await store
    .runSaga(performRequest, description.endpoint, description)
    .toPromise<RequestResult<Data>>();
  if (!data) throw error ?? new Error('The reply is empty');
  return data;
}
