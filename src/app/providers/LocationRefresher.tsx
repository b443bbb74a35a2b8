import { useEffect } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { useGeoLocation } from '@/shell/location';
import { selectGeolocation } from '@/state';

/** Requests the device's position when the app starts, if an older one is stored. */
export function LocationRefresher() {
  const { getState } = useAppStore();
  const [requestLocation] = useGeoLocation(useAppDispatch());

  // biome-ignore lint/correctness/useExhaustiveDependencies: run on mount only.
  useEffect(() => {
    if (selectGeolocation(getState())) void requestLocation(true);
  }, []);
  return null;
}
