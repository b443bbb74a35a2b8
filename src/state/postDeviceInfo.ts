import { deviceInfo } from '@/core/native';
import { guessTimeZone, runtimeConfig } from '@/core/settings';
import type { Audience, CovidAppState } from './covidAppState';
import { jsonHeaders } from './jsonHeaders';

export type DeviceRegistration = Pick<
  CovidAppState,
  'audience' | 'province' | 'postalCode' | 'geolocation' | 'deviceToken'
> & { locale: string };

/** Gives the tags that the back end has for the device, or null when it refuses. */
export async function postDeviceInfo({
  audience,
  province,
  postalCode,
  geolocation,
  deviceToken,
  locale,
}: DeviceRegistration): Promise<Audience | null> {
  const { API_ENDPOINT, BRAND } = runtimeConfig.settings;
  const reply = await fetch(`${API_ENDPOINT}/api/v1/ombrivo/deviceInfo?brand=${BRAND}`, {
    method: 'POST',
    headers: jsonHeaders(),
    body: JSON.stringify({
      deviceInfo: {
        device_token: deviceToken,
        device_id: deviceInfo.info.uuid,
        device_type: deviceInfo.info.platform,
      },
      audience: audience.filter((tag) => tag !== '*'),
      geoBundle: {
        province,
        postalCodes: postalCode ? [postalCode] : [],
        coordinates: geolocation,
      },
      locale,
      timezone: guessTimeZone(),
    }),
  });
  if (!reply.ok) return null;
  const { audiences }: { audiences: Audience } = await reply.json();
  return audiences;
}
