import type { History, Location } from 'history';
import { selectLocation, useAppSelector, useAppStore } from '../store';

/** The current place and the history that leads elsewhere. */
export function useRouter(): { location: Location; history: History } {
  const { history } = useAppStore();
  return { location: useAppSelector(selectLocation), history };
}
