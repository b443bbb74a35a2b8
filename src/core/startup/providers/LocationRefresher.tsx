import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useGeoLocation } from '../../../shell/location';
import { selectGeolocation } from '../../../shell/state';
import type { RootState } from '../../store';

/** Brings a stored position up to date, once, when the app starts. */
export function LocationRefresher() {
  const { getState } = useStore<RootState>();
  const [requestLocation] = useGeoLocation(useDispatch());

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes later.
  useEffect(() => {
    if (selectGeolocation(getState())) void requestLocation(true);
  }, []);
  return null;
}
