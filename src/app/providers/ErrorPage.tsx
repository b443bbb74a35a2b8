import { styled } from '@mui/material/styles';
import { type LoaderProps, ManagedSection } from '@/ui';

// `ManagedSection` has a translucent background, over which a full page of text is hard to read.
const Backdrop = styled('div')(({ theme }) => ({
  position: 'fixed',
  inset: 0,
  zIndex: 9999,
  backgroundColor: theme.palette.background.paper,
}));

type Props = Pick<LoaderProps, 'error'> & { onDismiss: () => void };

/** Covers the screen with the messages of an app error and a button to dismiss it. */
export const ErrorPage = ({ error, onDismiss }: Props) => (
  <>
    <Backdrop />
    <ManagedSection error={error} onDismiss={onDismiss} />
  </>
);
