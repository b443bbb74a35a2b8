import { styled } from '@mui/material/styles';
import { type LoaderProps, ManagedSection } from '@/ui';

// An opaque layer behind `ManagedSection`, whose own background is translucent. Without this layer
// a full page of text would be hard to read.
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
