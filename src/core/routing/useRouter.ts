import type { History, Location } from 'history';
import { selectLocation, useAppSelector, useAppStore } from '../store';

/** Returns the current location, and the history with which to navigate. */
export function useRouter(): { location: Location; history: History } {
  const { history } = useAppStore();
  return { location: useAppSelector(selectLocation), history };
}
