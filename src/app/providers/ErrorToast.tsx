import Button from '@mui/material/Button';
import { FormattedMessage } from 'react-intl';
import type { LoaderProps } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { loaderMessages } from './loaderMessages';
import { MessageActions, MessageBox } from './SnackbarMessage';

type Props = Pick<LoaderProps, 'error'> & { onDismiss: () => void };

/** Says that a request failed, and whether the network is the likely cause. */
export function ErrorToast({ error, onDismiss }: Props) {
  const hasNoAnswer = typeof error === 'object' && !error?.status;
  const message = hasNoAnswer ? loaderMessages.networkError : loaderMessages.applicationError;
  return (
    <MessageBox role="alert" data-variant={hasNoAnswer ? 'warning' : 'error'}>
      <FormattedMessage {...message} />
      <MessageActions>
        <Button color="inherit" onClick={onDismiss}>
          <FormattedMessage {...commonMessages.dismiss} />
        </Button>
      </MessageActions>
    </MessageBox>
  );
}
