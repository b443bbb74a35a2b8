/*
 * Collects device, place and environment from the store and the native side and passes them to the
 * analytics. It renders before the stored state is back, so it also says whether rehydration is
 * still going on.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import {
  selectGeolocation,
  selectPersistState,
  selectPostalCode,
  selectProvince,
} from '../../../shell/state';
import { AnalyticsProvider, readAnalyticsEnvironment } from '../../analytics';
import { deviceInfo } from '../../native';

const environment = readAnalyticsEnvironment();

/** About a hundred metres: enough for statistics, too little for an address. */
const coarse = (degrees: number | undefined) =>
  degrees === undefined ? undefined : Number(degrees.toFixed(3));

/** Tells the analytics about the device, the installation and the place. */
export function TelemetryProvider({ children }: { children: ReactNode }) {
  const position = useSelector(selectGeolocation);
  // Only the coordinates are rounded: 45.50169 becomes 45.502. Without a position they stay
  // undefined, while region and postal code are passed on unchanged.
  const location = {
    coordinates: { lat: coarse(position?.latitude), lon: coarse(position?.longitude) },
    coordinatesUpdated: position?.timestamp,
    region: useSelector(selectProvince),
    country: 'VM',
    postalCode: useSelector(selectPostalCode),
  };
  // Rehydrating stays true as long as the persist state is missing or not yet rehydrated.
  return (
    <AnalyticsProvider
      environment={environment}
      location={location}
      device={deviceInfo.info}
      identifier={deviceInfo.info.uuid}
      rehydrating={!useSelector(selectPersistState)?.rehydrated}
    >
      {children}
    </AnalyticsProvider>
  );
}
