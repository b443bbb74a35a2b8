import type { History, Location } from 'history';
import { useSelector, useStore } from 'react-redux';
import { type AppStore, selectLocation } from '../store';

/** The current place and the history that leads elsewhere. */
export function useRouter(): { location: Location; history: History } {
  const { history } = useStore() as unknown as AppStore;
  return { location: useSelector(selectLocation), history };
}
