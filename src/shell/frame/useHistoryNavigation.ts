import { useEffect, useEffectEvent, useRef } from 'react';
import { useRouter } from '@/core/routing';

/** Tells a step back in the history from the step forward that takes it back. */
export function useHistoryNavigation(onBack?: () => void, onForward?: () => void): void {
  const { history } = useRouter();
  // The entry that shows, and after it those that a step forward would reach.
  const keys = useRef<string[]>([]);
  const goBack = useEffectEvent(() => onBack?.());
  const goForward = useEffectEvent(() => onForward?.());

  useEffect(
    () =>
      history.listen(({ action, location: { key } }) => {
        if (action === 'PUSH') keys.current = [key];
        if (action !== 'POP') return;
        if (keys.current[1] === key) {
          keys.current.shift();
          goForward();
        } else {
          keys.current.unshift(key);
          goBack();
        }
      }),
    [history],
  );
}
