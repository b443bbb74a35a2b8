import { appShellActionTypes } from '@/core/appState';

/** What the person has dismissed does not come back with the next screen. */
export const dismissAppError = () => ({ type: appShellActionTypes.setAppError, error: false });
