import { useSnackbar } from 'notistack';
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectIsBetaContentTester, setBetaContentTester } from '@/state';
import { settingsMessages } from '../settingsMessages';

const tapsNeeded = 10;
const resetDelayInMs = 1000;

/** Returns the handler of the taps, ten of which make the user a tester of draft content. */
export function useBetaTesterGesture(): () => void {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const isTester = useAppSelector(selectIsBetaContentTester);
  const count = useRef(0);
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resetTimer.current), []);

  return () => {
    // One timer for a visit: only its first tap can be forgotten.
    clearTimeout(resetTimer.current);
    resetTimer.current ??= setTimeout(() => {
      count.current = 0;
    }, resetDelayInMs);

    count.current = (count.current + 1) % tapsNeeded;
    if (count.current > 0 || isTester) return;
    dispatch(setBetaContentTester(true));
    enqueueSnackbar(formatMessage(settingsMessages.betaContentTesterEnabledMessage), {
      // The snackbar host announces it.
      SnackbarProps: { 'aria-hidden': true },
    });
  };
}
