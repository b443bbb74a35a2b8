import { keyframes, styled } from '@mui/material/styles';
import { useState } from 'react';
import { createPortal } from 'react-dom';
import { isAppError } from '@/core/appState';
import { useAppDispatch } from '@/core/store';
import { useStatusPlace } from '@/shell/frame';
import { type LoaderProps, Spinner } from '@/ui';
import { dismissAppError } from '../errors/dismissAppError';
import { Cover } from './Cover';
import { ErrorPage } from './ErrorPage';
import { ErrorToast } from './ErrorToast';

const plateHeight = 64;

const appear = keyframes({ from: { height: 0, opacity: 0 } });

const Plate = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  height: plateHeight,
  overflow: 'hidden',
  // The delay avoids a flicker when loading takes only a moment.
  animation: `${appear} 200ms 150ms backwards`,
});

/** The place of the loader until there is a screen. */
const PageEnd = styled('div')(({ theme }) => ({
  position: 'fixed',
  insetInline: 0,
  bottom: 'env(safe-area-inset-bottom)',
  zIndex: theme.zIndex.snackbar,
}));

/**
 * Shows a spinner while `loading` and a message for an error, in the place that the screen has for
 * them. An app error gets a whole page.
 */
export function ErrorToastLoader({
  loading,
  errors = [],
  onClick,
}: LoaderProps & { onClick?: () => void }) {
  const place = useStatusPlace();
  const { error, dismiss } = useShownError(errors);
  if (isAppError(error)) {
    // In the body the page comes after an open dialog, which it covers too.
    return createPortal(
      <Cover onClose={dismiss}>
        <ErrorPage error={error} onDismiss={dismiss} />
      </Cover>,
      document.body,
    );
  }
  const status = (
    <>
      {loading && (
        <Plate onClick={onClick}>
          <Spinner height={48} />
        </Plate>
      )}
      {error && <ErrorToast error={error} onDismiss={dismiss} />}
    </>
  );
  return place ? createPortal(status, place) : <PageEnd>{status}</PageEnd>;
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
