/*
 * Registers the device with the back end: the caller supplies tags, place, token and locale, while
 * the device id, platform and time zone are read when the request is built. The tag `*` is not
 * sent, and the postal code travels as a list of one or none.
 */
import { deviceInfo } from '@/core/native';
import { requestJson, serviceUrl } from '@/core/requests';
import { guessTimeZone, runtimeConfig } from '@/core/settings';
import type { Audience, CovidAppState } from './covidAppState';
import { isAudience } from './normalizeAudience';

export type DeviceRegistration = Pick<
  CovidAppState,
  'audience' | 'province' | 'postalCode' | 'geolocation' | 'deviceToken'
> & { locale: string };

/** Returns the tags that the back end has for the device, or null without a usable reply. */
export async function postDeviceInfo({
  audience,
  province,
  postalCode,
  geolocation,
  deviceToken,
  locale,
}: DeviceRegistration): Promise<Audience | null> {
  const url = serviceUrl('apiPilot', `v1/ombrivo/deviceInfo?brand=${runtimeConfig.settings.BRAND}`);
  const reply = await requestJson<{ audiences?: unknown } | null>(url, {
    method: 'POST',
    body: {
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
    },
  });
  // A successful status is not enough. A missing or empty list, or one with an element that is not
  // a string, also gives null, so callers never receive an empty audience.
  return reply.ok && isAudience(reply.body?.audiences) ? reply.body.audiences : null;
}
