import { keyframes, styled } from '@mui/material/styles';
import { useState } from 'react';
import { isAppError } from '@/core/appState';
import { useAppDispatch } from '@/core/store';
import { type LoaderProps, Spinner } from '@/ui';
import { dismissAppError } from '../errors/dismissAppError';
import { ErrorPage } from './ErrorPage';
import { ErrorToast } from './ErrorToast';

const appear = keyframes({ from: { opacity: 0 } });

// Only as large as the spinner, so that the rest of the screen can still be used.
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
  // The delay avoids a flicker when loading takes only a moment.
  animation: `${appear} 200ms 150ms backwards`,
}));

/** Shows a spinner while `loading`, a toast for an error, or a whole page for an app error. */
export function ErrorToastLoader({
  loading,
  errors = [],
  snackBarConfig,
  onClick,
}: LoaderProps & { onClick?: () => void }) {
  const { error, dismiss } = useShownError(errors);
  if (isAppError(error)) return <ErrorPage error={error} onDismiss={dismiss} />;
  return (
    <>
      {loading && (
        <Plate onClick={onClick}>
          <Spinner height={48} />
        </Plate>
      )}
      {error && <ErrorToast error={error} onDismiss={dismiss} snackBarConfig={snackBarConfig} />}
    </>
  );
}

/** Picks the error to show: an app error, or else the newest error that was not dismissed. */
function useShownError(errors: NonNullable<LoaderProps['errors']>) {
  const dispatch = useAppDispatch();
  const [dismissed, setDismissed] = useState<typeof errors>([]);
  // An error that is reported anew shows again.
  const stillReported = dismissed.filter((error) => errors.includes(error));
  if (stillReported.length < dismissed.length) setDismissed(stillReported);

  const open = errors.filter((error) => !dismissed.includes(error));
  const dismiss = () => {
    setDismissed(errors);
    dispatch(dismissAppError());
  };
  return { error: open.find(isAppError) ?? open.at(-1), dismiss };
}
