import { useSnackbar } from 'notistack';
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectIsBetaContentTester, setBetaContentTester } from '@/state';
import { settingsMessages } from '../settingsMessages';

const tapsNeeded = 10;
const resetDelayInMs = 1000;

/** Returns a tap handler. Ten taps make the user a tester, who can preview draft content. */
export function useBetaTesterGesture(): () => void {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const dispatch = useAppDispatch();
  const isTester = useAppSelector(selectIsBetaContentTester);
  const count = useRef(0);
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resetTimer.current), []);

  return () => {
    // Only the first tap of a visit starts the timer, and the second one clears it. So a pause
    // resets `count` after the first tap only.
    clearTimeout(resetTimer.current);
    resetTimer.current ??= setTimeout(() => {
      count.current = 0;
    }, resetDelayInMs);

    count.current = (count.current + 1) % tapsNeeded;
    if (count.current > 0 || isTester) return;
    dispatch(setBetaContentTester(true));
    enqueueSnackbar(formatMessage(settingsMessages.betaContentTesterEnabledMessage), {
      // Screen readers already get the text from the live region.
      SnackbarProps: { 'aria-hidden': true },
    });
  };
}
