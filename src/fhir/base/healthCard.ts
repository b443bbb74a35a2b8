import { regions } from '@/vocabulary';

// A health card is stored as region code, "|" and number, or as "none".
export const phnDelimiter = '|';
export const otherPhnOptions = { none: { code: 'none', display: 'No PHN assigned' } };

const provinceRows = regions.map(({ code, name }) => ({
  code: code.slice('VM-'.length),
  display: name.en,
}));

/** The country's regions by their two-letter code in lower case. */
export const provinces = Object.fromEntries(
  provinceRows.map((province) => [province.code.toLowerCase(), province]),
);

type Stored = string | null | undefined;

export function formatPhnDisplay<S extends Stored>(stored: S): S | string {
  if (!stored) return stored;
  const [region = '', number] = stored.split(phnDelimiter);
  if (number === undefined) return stored.replace(/^(\d{4})(\d{3})(\d{3})$/, '$1 $2 $3');

  const province = provinceRows.find(({ code }) => code === region.toUpperCase());
  return province ? `${number} (${province.code})` : stored;
}

/** Replaces all but the first three characters by "*", so that the region stays readable. */
export function maskPhn(stored: Stored): string {
  if (!stored || stored === otherPhnOptions.none.code) return otherPhnOptions.none.code;
  return Array.from(stored, (character, index) => (index < 3 ? character : '*')).join('');
}

/** Returns one part of a stored health card: the region code for 0, the number for 1. */
export function getPhnSegment(stored: Stored, index: 0 | 1): string | null {
  const segments = stored?.split(phnDelimiter) ?? [];
  return (segments.length > 1 && segments[index]) || null;
}

/** Joins region code and number in the form in which a health card is stored. */
export function buildPhnWithProvince(number: Stored, regionCode: Stored): string | null {
  const lowerCased = number?.toLowerCase();
  if (lowerCased === otherPhnOptions.none.code) return lowerCased;
  return [regionCode, lowerCased].filter(Boolean).join(phnDelimiter) || null;
}
