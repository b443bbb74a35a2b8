import { enqueueSnackbar, type VariantType } from 'notistack';
import type { MessageDescriptor } from 'react-intl';
import type { UserProfile } from '@/core/appState';
import { intlSingleton } from '@/core/language';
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

  return {
    store,
    untilDone,
    fetchProfile: (): Promise<UserProfile> =>
      untilDone(signInFailureMessages.profile, () => fetchProfileAsync(dispatch)),
    toast(variant: VariantType, message: MessageDescriptor): void {
      enqueueSnackbar(intlSingleton.formatMessage(message), { variant });
    },
  };
}
