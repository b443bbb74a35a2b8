const pattern = /^([a-z]\d[a-z])[ -]?(\d[a-z]\d)$/i;

/** Returns the code in the form "A1A 1A1", or undefined if `typed` is no postal code. */
export function formatPostalCode(typed: string): string | undefined {
  const [, area, unit] = pattern.exec(typed.trim()) ?? [];
  return area && `${area} ${unit}`.toUpperCase();
}
