import { styled } from '@mui/material/styles';
import type { MessageDescriptor } from 'react-intl';
import { Alert, appCommonMessages, Button } from '@/ui';

const Stack = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'start',
  gap: theme.spacing(2),
  marginBlock: theme.spacing(3),
}));

type Props = { message: MessageDescriptor; retry: () => void };

/** Replaces content that could not be loaded, with a button to try again. */
export const LoadFailure = ({ message, retry }: Props) => (
  <Stack>
    <Alert severity="warning" message={message} />
    <Button.Primary text={appCommonMessages.tryAgain} onClick={retry} />
  </Stack>
);
