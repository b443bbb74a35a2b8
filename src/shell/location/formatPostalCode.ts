const pattern = /^([a-z]\d[a-z])[ -]?(\d[a-z]\d)$/i;

/** The code in the form "A1A 1A1"; nothing for a text that is no postal code. */
export function formatPostalCode(typed: string): string | undefined {
  const [, area, unit] = pattern.exec(typed.trim()) ?? [];
  return area && `${area} ${unit}`.toUpperCase();
}
