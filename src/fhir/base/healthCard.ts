import { regions } from '../../vocabulary';

// A health card is stored as region code, "|" and number, or as "none".
export const phnDelimiter = '|';

export const provinces: Partial<Record<string, { code: string; display: string }>> =
  Object.fromEntries(
    regions.map(({ code, name }) => [code.toLowerCase(), { code, display: name.en }]),
  );

export const otherPhnOptions = { none: { code: 'none', display: 'No PHN assigned' } };

type Stored = string | null | undefined;

export function formatPhnDisplay<S extends Stored>(stored: S): S | string {
  if (!stored) return stored;
  const [region = '', number] = stored.split(phnDelimiter);
  if (number === undefined) return stored.replace(/^(\d{4})(\d{3})(\d{3})$/, '$1 $2 $3');

  const province = provinces[region.toLowerCase()];
  return province ? `${number} (${province.code})` : stored;
}

/** Leaves the region and the delimiter to be seen. */
export function maskPhn(stored: Stored): string {
  const characters = [...(stored || otherPhnOptions.none.code)];
  if (stored === otherPhnOptions.none.code || !stored) return otherPhnOptions.none.code;
  return characters.map((character, index) => (index < 3 ? character : '*')).join('');
}

/** The region code is segment 0, the number segment 1. */
export function getPhnSegment(stored: Stored, index: 0 | 1): string | null {
  const [region, number] = stored?.split(phnDelimiter) ?? [];
  return number === undefined ? null : [region, number][index] || null;
}
