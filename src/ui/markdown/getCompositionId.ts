const mark = 'Composition/';

/** The id of the page of the resource library that a link leads to, if it does. */
export function getCompositionId(address: string | null | undefined): string | null {
  const place = address?.indexOf(mark) ?? -1;
  return (place >= 0 && address?.slice(place + mark.length)) || null;
}
