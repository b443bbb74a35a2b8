import type { MessageDescriptor } from 'react-intl';
import type { AppErrorRecord } from '@/core/appState';
import { intlSingleton } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { errorMessages } from './errorMessages';

const format = (message: MessageDescriptor) => intlSingleton.formatMessage(message);

/** Its texts are read when it is shown, in the language of that moment. */
export const GENERIC_APP_ERROR: AppErrorRecord = {
  get message() {
    return format(errorMessages.somethingWentWrong);
  },
  get issue() {
    const { temporaryDifficulties, weAreNotified, tryRefreshing } = errorMessages;
    return [temporaryDifficulties, weAreNotified, tryRefreshing].map((line) => ({
      diagnostics: format(line),
    }));
  },
};

/** For a page that was saved to a device and opened from there. */
export const offlineCopyError: AppErrorRecord = {
  get message() {
    return format(errorMessages.somethingWentWrong);
  },
  get issue() {
    const { offlineCopy, returnToOfficialApp } = errorMessages;
    return [offlineCopy, returnToOfficialApp].map((line) => ({ diagnostics: format(line) }));
  },
  get action() {
    const url = runtimeConfig.settings.WEB_APP_ENDPOINT ?? '';
    return { text: format(errorMessages.goToSolvane), url };
  },
};
