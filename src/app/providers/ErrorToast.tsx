/*
 * Renders an alert with one of two fixed texts and a button that calls `onDismiss`. Nothing of the
 * error itself is displayed: its `status` only decides the text and the variant.
 */
import Button from '@mui/material/Button';
import { defineMessage, FormattedMessage } from 'react-intl';
import { appCommonMessages, type LoaderProps } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { MessageActions, MessageBox } from './SnackbarMessage';

const applicationError = defineMessage({
  id: 'omv.components.errorToastLoader.applicationError',
  defaultMessage: 'The application encountered an error.',
});

type Props = Pick<LoaderProps, 'error'> & { onDismiss: () => void };

/** Says that a request failed, and whether the network is the likely cause. */
export function ErrorToast({ error, onDismiss }: Props) {
  // `{ status: undefined }` counts as unanswered and gives the network warning, while `{ status:
  // 500 }` gives the application error. `null` is an object to `typeof`, hence the `?.`.
  const hasNoAnswer = typeof error === 'object' && !error?.status;
  const message = hasNoAnswer ? appCommonMessages.networkError : applicationError;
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
