import Button from '@mui/material/Button';
import { type SnackbarKey, useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { useAppDispatch } from '@/core/store';
import type { LoaderProps } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { dismissAppError } from '../errors/dismissAppError';
import { loaderMessages } from './loaderMessages';

/** Stays for as long as the error does, or until it is dismissed. */
export function ErrorToast({
  error,
  snackBarConfig,
}: Pick<LoaderProps, 'error' | 'snackBarConfig'>) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const hasNoAnswer = typeof error === 'object' && !error?.status;

  useEffect(() => {
    const dismiss = (key: SnackbarKey) => {
      closeSnackbar(key);
      dispatch(dismissAppError());
    };
    const message = hasNoAnswer ? loaderMessages.networkError : loaderMessages.applicationError;
    const toast = enqueueSnackbar(<FormattedMessage {...message} />, {
      persist: true,
      variant: hasNoAnswer ? 'warning' : 'error',
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      action: (key) => (
        <Button color="inherit" onClick={() => dismiss(key)}>
          <FormattedMessage {...commonMessages.dismiss} />
        </Button>
      ),
      ...snackBarConfig,
    });
    return () => closeSnackbar(toast);
  }, [hasNoAnswer, snackBarConfig, enqueueSnackbar, closeSnackbar, dispatch]);

  return null;
}
