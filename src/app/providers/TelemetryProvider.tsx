import type { ReactNode } from 'react';
import { AnalyticsProvider, readAnalyticsEnvironment } from '@/core/analytics';
import { deviceInfo } from '@/core/native';
import { useAppSelector } from '@/core/store';
import { selectGeolocation, selectPersistState, selectPostalCode, selectProvince } from '@/state';

const environment = readAnalyticsEnvironment();

/** Rounds a coordinate to about a hundred metres, so that it does not reveal a home address. */
const coarse = (degrees: number | undefined) =>
  degrees === undefined ? undefined : Number(degrees.toFixed(3));

/** Adds the device, its id and its location to all analytics events. */
export function TelemetryProvider({ children }: { children: ReactNode }) {
  const position = useAppSelector(selectGeolocation);
  const location = {
    coordinates: { lat: coarse(position?.latitude), lon: coarse(position?.longitude) },
    coordinatesUpdated: position?.timestamp,
    region: useAppSelector(selectProvince),
    country: 'VM',
    postalCode: useAppSelector(selectPostalCode),
  };
  return (
    <AnalyticsProvider
      environment={environment}
      location={location}
      device={deviceInfo.info}
      identifier={deviceInfo.info.uuid}
      rehydrating={!useAppSelector(selectPersistState)?.rehydrated}
    >
      {children}
    </AnalyticsProvider>
  );
}
