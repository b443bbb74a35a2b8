import {
  performRequest,
  type RequestDescription,
  type RequestResult,
  startTimeLimit,
} from '@/core/requests';
import type { AppStore } from '@/core/store';

/** A request of a sign-in, from outside React and the sagas. An empty reply is a failure too. */
export async function requestData<Data>(
  store: AppStore,
  description: RequestDescription,
): Promise<Data> {
  const { data, error } = await store
    .runSaga(performRequest, description.endpoint, { ...description, signal: startTimeLimit() })
    .toPromise<RequestResult<Data>>();
  if (!data) throw error ?? new Error('The reply is empty');
  return data;
}
