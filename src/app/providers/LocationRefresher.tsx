import { useEffect } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { useGeoLocation } from '@/shell/location';
import { selectGeolocation } from '@/state';

/** Brings a stored position up to date, once, when the app starts. */
export function LocationRefresher() {
  const { getState } = useAppStore();
  const [requestLocation] = useGeoLocation(useAppDispatch());

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever changes later.
  useEffect(() => {
    if (selectGeolocation(getState())) void requestLocation(true);
  }, []);
  return null;
}
