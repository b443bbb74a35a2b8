import { useAppDispatch, useAppSelector } from '@/core/store';
import { useGeoLocation } from '@/shell/location';
import { selectGeolocation } from '@/state';

/** Brings a position that the user shares up to date before a check-in; nothing waits for it. */
export function useRefreshLocation(): () => void {
  const [requestLocation] = useGeoLocation(useAppDispatch());
  const sharesLocation = useAppSelector(selectGeolocation) !== null;
  return () => {
    if (sharesLocation) void requestLocation(true);
  };
}
