import { useEffect, useState } from 'react';
import { useRouter } from '@/core/routing';
import { goToPage } from '../body/goToPage';

const pause = 200;

/** Returns a function that opens a page after a short delay. Calls during the delay are ignored. */
export function usePageTurn(): (page: number) => void {
  const { history } = useRouter();
  const [target, setTarget] = useState<number>();

  useEffect(() => {
    if (target === undefined) return undefined;
    const timer = setTimeout(() => {
      setTarget(undefined);
      goToPage(history.push, target);
    }, pause);
    return () => clearTimeout(timer);
  }, [target, history]);

  return (page) => setTarget((current) => current ?? page);
}
