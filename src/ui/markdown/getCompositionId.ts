const mark = 'Composition/';

/** Returns the id of the Composition that a URL points to, or null for any other URL. */
export function getCompositionId(address: string | null | undefined): string | null {
  const place = address?.indexOf(mark) ?? -1;
  return (place >= 0 && address?.slice(place + mark.length)) || null;
}
