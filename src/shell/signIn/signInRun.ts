import { enqueueSnackbar, type VariantType } from 'notistack';
import type { MessageDescriptor } from 'react-intl';
import type { UserProfile } from '@/core/appState';
import { intlSingleton } from '@/core/language';
import { performRequest, type RequestDescription, type RequestResult } from '@/core/requests';
import type { AppStore } from '@/core/store';
import { appLogger } from '@/vocabulary';
import { fetchProfileAsync } from '../remoteData';
import { signInProgressed } from './loginSlice';
import { signInFailureMessages } from './signInFailureMessages';

export type SignInRun = ReturnType<typeof createSignInRun>;

/**
 * What the steps of a sign-in act through. They run outside React, because adopting the account's
 * language remounts the screen midway.
 */
export function createSignInRun(store: AppStore) {
  const { dispatch } = store;

  /** A failed step shows its message and waits for "Try again". */
  async function untilDone<Result>(message: MessageDescriptor, step: () => Promise<Result>) {
    while (true) {
      try {
        return await step();
      } catch (error) {
        appLogger.error(error, 'A step of the sign-in failed');
        await new Promise<void>((retry) => {
          dispatch(signInProgressed({ status: 'failed', message, retry }));
        });
        dispatch(signInProgressed({ status: 'running' }));
      }
    }
  }

  async function request<Data>(description: RequestDescription): Promise<Data> {
    const { data, error } = await store
      .runSaga(performRequest, description.endpoint, description)
      .toPromise<RequestResult<Data>>();
    if (!data) throw error ?? new Error('The reply is empty');
    return data;
  }

  return {
    store,
    untilDone,
    request,
    fetchProfile: (): Promise<UserProfile> =>
      untilDone(signInFailureMessages.profile, () => fetchProfileAsync(dispatch)),
    toast(variant: VariantType, message: MessageDescriptor): void {
      enqueueSnackbar(intlSingleton.formatMessage(message), { variant });
    },
  };
}
