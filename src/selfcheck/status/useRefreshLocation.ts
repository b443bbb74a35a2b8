import { useAppDispatch, useAppSelector } from '@/core/store';
import { useGeoLocation } from '@/shell/location';
import { selectGeolocation } from '@/state';

/**
 * Returns a function that updates the device's position in the background, if the user shares it.
 */
export function useRefreshLocation(): () => void {
  const [requestLocation] = useGeoLocation(useAppDispatch());
  const sharesLocation = useAppSelector(selectGeolocation) !== null;
  return () => {
    if (sharesLocation) void requestLocation(true);
  };
}
