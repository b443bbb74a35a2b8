/*
 * Catches errors that no other code has handled. An uncaught error is logged, and also puts an app
 * error into the store unless it has no source or is listed as harmless. An unhandled rejection is
 * only logged. A page opened from a `file:` address gets the offline error instead, and none of
 * these handlers.
 */
import type { Dispatch } from 'redux';
import { shellActions } from '@/core/appState';
import { reloadForMissingCode } from '@/core/routing';
import { scrubAddress } from '@/core/safety';
import { appLogger } from '@/vocabulary';
import { GENERIC_APP_ERROR, offlineCopyError } from './appErrors';

/**
 * Compared with the whole message: the same text with `Uncaught ` in front does not match and
 * shows the error page.
 */
const harmlessErrors = [
  'InvalidAccessError',
  'ResizeObserver loop limit exceeded',
  'ResizeObserver loop completed with undelivered notifications.',
];
const harmlessRejections = ['SyntaxError: The string did not match the expected pattern.'];

export function installGlobalErrorHandlers({ dispatch }: { dispatch: Dispatch }): void {
  hideRenameWarnings();

  if (window.location.protocol === 'file:') {
    dispatch(shellActions.setAppError(offlineCopyError));
    appLogger.error('User has attempted to load an offline version of the app.');
    return;
  }

  window.onerror = (event, source, line, column, err) => {
    const message = String(event);
    // Does not return, so the error is logged whether or not a reload starts.
    if (message.includes('ChunkLoadError')) reloadForMissingCode();

    const context = { message, source, line, column, err };
    if (!source) {
      appLogger.warn(context, 'Probably external error');
    } else if (harmlessErrors.includes(message)) {
      appLogger.warn(
        context,
        'Application encountered an error but it was whitelisted so no error message was shown to the user',
      );
    } else {
      dispatch(shellActions.setAppError(GENERIC_APP_ERROR));
      appLogger.error({ err }, `Uncaught Error: ${message} on ${currentAddress()}`);
    }
  };

  window.addEventListener('unhandledrejection', ({ reason }) => {
    if (harmlessRejections.includes(String(reason))) return;
    appLogger.error(
      { err: reason },
      `Unhandled Promise Rejection (${reason}) on ${currentAddress()}`,
    );
  });
}

/**
 * Read anew for each error, because the address changes as the user navigates.
 */
const currentAddress = () => scrubAddress(window.location.href);

/** React warns about renamed lifecycle methods, which only libraries use here. */
function hideRenameWarnings(): void {
  // Keeps the earlier function, since calling `console.warn` inside the replacement would recurse
  // without end.
  const { warn } = console;
  console.warn = (...parts: unknown[]) => {
    if (!/has been renamed, and is not recommended for use/.test(String(parts[0]))) warn(...parts);
  };
}
