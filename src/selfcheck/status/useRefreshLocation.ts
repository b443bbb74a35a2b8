import { useDispatch, useSelector } from 'react-redux';
import { useGeoLocation } from '../../shell/location';
import { selectGeolocation } from '../../shell/state';

/** Brings a position that the user shares up to date before a check-in; nothing waits for it. */
export function useRefreshLocation(): () => void {
  const [requestLocation] = useGeoLocation(useDispatch());
  const sharesLocation = useSelector(selectGeolocation) !== null;
  return () => {
    if (sharesLocation) void requestLocation(true);
  };
}
