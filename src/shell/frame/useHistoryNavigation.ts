import { useEffect, useEffectEvent, useRef } from 'react';
import { useRouter } from '@/core/routing';

/** Calls `onBack` when the user goes back in the history and `onForward` when they go forward. */
export function useHistoryNavigation(onBack?: () => void, onForward?: () => void): void {
  const { history } = useRouter();
  // Keys of the current history entry and of the entries after it, in the order of the history.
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
