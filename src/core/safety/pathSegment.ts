/** One segment of an address, so that an id can't climb to another endpoint. */
export function pathSegment(text: string | number): string {
  // Dots alone mean "here" and "up", even when they are encoded once.
  return encodeURIComponent(text).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));
}
