import { parseQuery } from '@/core/query';
import { safeAppPath, safeDecode } from '@/core/safety';
import { selfCheckConstants } from '@/vocabulary';

export const SHARE_LOCATION_URL = '/selfcheck/shareLocation';
export const POSTAL_CODE_URL = '/selfcheck/postalCode';

type LocationParams = {
  /** Path of the check that opens after the location screens. */
  target: string;
  /** The check asks for a postal code, never for the device's position. */
  isPostalCodeOnly: boolean;
};

/** Returns the URL of a screen that asks for the location before a check. */
export function locationScreenAddress(
  screen: string,
  { target, isPostalCodeOnly }: LocationParams,
): string {
  // Encodes "%" twice, because `readLocationParams` decodes the value twice.
  const navigateTo = encodeURIComponent(target.replaceAll('%', '%25'));
  return `${screen}?navigateTo=${navigateTo}${isPostalCodeOnly ? '&disableDeviceLocation=true' : ''}`;
}

export function readLocationParams(search: string): LocationParams {
  const { navigateTo, disableDeviceLocation } = parseQuery(search);
  return {
    target: safeAppPath(
      navigateTo && safeDecode(navigateTo),
      selfCheckConstants.SELF_ASSESSMENT_LINK,
    ),
    isPostalCodeOnly: Boolean(disableDeviceLocation),
  };
}

/** Adds the parameter that lets a check begin without a location. The next check may ask again. */
export const askLocationLater = (target: string) =>
  `${target}${target.includes('?') ? '&' : '?'}askLocationLater=true`;
