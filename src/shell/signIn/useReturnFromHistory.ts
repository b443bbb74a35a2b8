import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onReturn` when the user comes back from the identity service with the Back button. The
 * browser then restores the page as it was, still loading.
 */
export function useReturnFromHistory(onReturn: () => void): void {
  const onPageShow = useEffectEvent(({ persisted }: PageTransitionEvent) => {
    if (persisted) onReturn();
  });
  useEffect(() => {
    window.addEventListener('pageshow', onPageShow);
    return () => window.removeEventListener('pageshow', onPageShow);
  }, []);
}
