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
 * Creates the functions that the steps of a sign-in share. The steps run outside React, because the
 * change to the account's language remounts the screen before they are done.
 */
export function createSignInRun(store: AppStore) {
  const { dispatch } = store;

  /** Repeats a step until it succeeds. A failure shows `message` and waits for "Try again". */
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
