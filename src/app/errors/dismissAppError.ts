import { appShellActionTypes } from '@/core/appState';

/** Removes the app error from the store, so that the next screen does not show it again. */
export const dismissAppError = () => ({ type: appShellActionTypes.setAppError, error: false });
