import { styled } from '@mui/material/styles';
import { useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Alert, appCommonMessages, Button, SmallText, Spinner } from '@/ui';

const Stack = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'start',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(3),
}));

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(2),
  '& p': { margin: 0 },
}));

type Props = {
  message: MessageDescriptor;
  /** If `retry` returns a promise, a spinner shows until the promise is settled. */
  retry: () => unknown;
};

/** Replaces content that could not be loaded, with a button to try again. */
export function LoadFailure({ message, retry }: Props) {
  const [isRetrying, setIsRetrying] = useState(false);

  async function tryAgain(): Promise<void> {
    setIsRetrying(true);
    try {
      await retry();
    } finally {
      setIsRetrying(false);
    }
  }

  return (
    <Stack>
      <Alert severity="warning" message={message} />
      <Row>
        <Button.Primary text={appCommonMessages.tryAgain} onClick={tryAgain} />
        <div role="status">
          {isRetrying && (
            <Row>
              <Spinner extraSmall />
              <SmallText text={appCommonMessages.loadingDotDotDot} />
            </Row>
          )}
        </div>
      </Row>
    </Stack>
  );
}
