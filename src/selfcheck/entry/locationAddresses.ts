import { parseQuery } from '@/core/query';
import { safeAppPath, safeDecode } from '@/core/safety';
import { selfCheckConstants } from '@/vocabulary';

export const SHARE_LOCATION_URL = '/selfcheck/shareLocation';
export const POSTAL_CODE_URL = '/selfcheck/postalCode';

type LocationParams = {
  /** Where the person goes in the end. */
  target: string;
  /** The check asks for a postal code, never for the device's position. */
  isPostalCodeOnly: boolean;
};

/** The address of a screen that asks for the location on the way to a check. */
export function locationScreenAddress(
  screen: string,
  { target, isPostalCodeOnly }: LocationParams,
): string {
  // It is decoded twice, so what is encoded inside it needs a second coat.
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

/** Lets a check begin this once without a location. */
export const askLocationLater = (target: string) =>
  `${target}${target.includes('?') ? '&' : '?'}askLocationLater=true`;
