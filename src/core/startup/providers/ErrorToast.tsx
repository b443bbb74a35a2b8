/*
 * Renders nothing itself but keeps one snackbar in step with the error it is given. The effect
 * opens the snackbar, and its cleanup closes it again.
 */
import Button from '@mui/material/Button';
import { useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import type { LoaderProps } from '../../../ui';
import { commonMessages } from '../../../vocabulary';
import { loaderMessages } from './loaderMessages';

/**
 * One fixed key for all instances, so that preventDuplicate keeps a second error from stacking
 * another toast.
 */
const key = 'app-error';

/** Stays for as long as the error does, or until it is dismissed. */
export function ErrorToast({
  error,
  snackBarConfig,
}: Pick<LoaderProps, 'error' | 'snackBarConfig'>) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  // An error object without a status, or with status 0, gives the network warning; one with status
  // 500 gives the application error.
  const hasNoAnswer = typeof error === 'object' && !error?.status;

  useEffect(() => {
    const message = hasNoAnswer ? loaderMessages.networkError : loaderMessages.applicationError;
    enqueueSnackbar(<FormattedMessage {...message} />, {
      key,
      preventDuplicate: true,
      persist: true,
      variant: hasNoAnswer ? 'warning' : 'error',
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      action: (
        <Button color="inherit" onClick={() => closeSnackbar(key)}>
          <FormattedMessage {...commonMessages.dismiss} />
        </Button>
      ),
      ...snackBarConfig,
    });
    // Runs on unmount and also before the effect runs again, for example when hasNoAnswer changes.
    return () => closeSnackbar(key);
  }, [hasNoAnswer, snackBarConfig, enqueueSnackbar, closeSnackbar]);

  return null;
}
