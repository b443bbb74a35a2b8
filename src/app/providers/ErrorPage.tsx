import { styled } from '@mui/material/styles';
import { type LoaderProps, ManagedSection } from '@/ui';

// The section itself lets the page shine through, which is hard to read over a whole screen.
const Backdrop = styled('div')(({ theme }) => ({
  position: 'fixed',
  inset: 0,
  zIndex: 9999,
  backgroundColor: theme.palette.background.paper,
}));

type Props = Pick<LoaderProps, 'error'> & { onDismiss: () => void };

/** For errors of the app itself: what happened, line by line, and a way out. */
export const ErrorPage = ({ error, onDismiss }: Props) => (
  <>
    <Backdrop />
    <ManagedSection error={error} onDismiss={onDismiss} />
  </>
);
