import { keyframes, styled } from '@mui/material/styles';
import { type LoaderProps, Spinner } from '@/ui';
import { ErrorPage } from './ErrorPage';
import { ErrorToast } from './ErrorToast';

const appear = keyframes({ from: { opacity: 0 } });

// Below it the screen stays in use.
const Plate = styled('div')(({ theme }) => ({
  position: 'fixed',
  inset: 0,
  zIndex: theme.zIndex.snackbar,
  display: 'flex',
  width: 'fit-content',
  height: 'fit-content',
  margin: 'auto',
  padding: theme.spacing(2),
  borderRadius: '50%',
  backgroundColor: theme.palette.background.paper,
  boxShadow: theme.shadows[3],
  // What is there at once comes without a flicker.
  animation: `${appear} 200ms 150ms backwards`,
}));

/** The app-wide state of the screens: what loads, what failed, and the page for the app's own errors. */
export function ErrorToastLoader({ loading, error, snackBarConfig }: LoaderProps) {
  if (isAppError(error)) return <ErrorPage error={error} />;
  return (
    <>
      {loading && (
        <Plate>
          <Spinner height={48} />
        </Plate>
      )}
      {error && <ErrorToast error={error} snackBarConfig={snackBarConfig} />}
    </>
  );
}

/** Failed requests have a status, even if an empty one, and lines from the server. */
function isAppError(error: LoaderProps['error']): boolean {
  return typeof error === 'object' && Boolean(error?.issue) && !('status' in (error ?? {}));
}
