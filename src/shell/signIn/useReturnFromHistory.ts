import { useEffect, useEffectEvent } from 'react';

/** "Back" at the identity service restores the page as it was left: busy. */
export function useReturnFromHistory(onReturn: () => void): void {
  const onPageShow = useEffectEvent(({ persisted }: PageTransitionEvent) => {
    if (persisted) onReturn();
  });
  useEffect(() => {
    window.addEventListener('pageshow', onPageShow);
    return () => window.removeEventListener('pageshow', onPageShow);
  }, []);
}
