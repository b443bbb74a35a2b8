import type { CovidAppState } from '@/state';

/** A slice is stored with each field as its own JSON string. */
const toEntry = (slice: object) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(slice).map(([name, value]) => [name, JSON.stringify(value)])),
  );

/** The storage entries of somebody who has chosen language and region and seen the introduction. */
export function storedSlices(locale: string, state?: Partial<CovidAppState>) {
  return {
    'persist:language': toEntry({ locale, isLanguageSet: true }),
    'persist:omv': toEntry({
      isLanguageSet: true,
      isProvinceSet: true,
      province: 'VM-GL',
      onboarded: true,
      ...state,
    }),
  };
}
