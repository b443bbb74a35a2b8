import Button from '@mui/material/Button';
import { useSnackbar } from 'notistack';
import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage } from 'react-intl';
import type { LoaderProps } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { loaderMessages } from './loaderMessages';

type Props = Pick<LoaderProps, 'error' | 'snackBarConfig'> & { onDismiss: () => void };

/** Shows a toast for `error` until the prop changes or the component unmounts. */
export function ErrorToast({ error, snackBarConfig, onDismiss }: Props) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const dismiss = useEffectEvent(onDismiss);

  useEffect(() => {
    const hasNoAnswer = typeof error === 'object' && !error?.status;
    const message = hasNoAnswer ? loaderMessages.networkError : loaderMessages.applicationError;
    const toast = enqueueSnackbar(<FormattedMessage {...message} />, {
      persist: true,
      variant: hasNoAnswer ? 'warning' : 'error',
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      action: (
        <Button color="inherit" onClick={() => dismiss()}>
          <FormattedMessage {...commonMessages.dismiss} />
        </Button>
      ),
      ...snackBarConfig,
    });
    return () => closeSnackbar(toast);
  }, [error, snackBarConfig, enqueueSnackbar, closeSnackbar]);

  return null;
}
