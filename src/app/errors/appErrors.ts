import type { MessageDescriptor } from 'react-intl';
import type { AppErrorRecord } from '@/core/appState';
import { intlSingleton } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { errorMessages } from './errorMessages';

const format = (message: MessageDescriptor) => intlSingleton.formatMessage(message);

/** Getters, so that the messages are formatted in the locale in which the error is shown. */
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

/** Shown when somebody has saved the web page as a file and opens that file. */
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
