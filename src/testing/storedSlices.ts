import type { CovidAppState } from '@/state';

/** Converts a slice to its stored form: JSON in which each field is a JSON string itself. */
const toEntry = (slice: object) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(slice).map(([name, value]) => [name, JSON.stringify(value)])),
  );

/**
 * Returns the stored state of a user who has chosen language and region and seen the introduction.
 */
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
