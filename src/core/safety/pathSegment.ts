/** Encodes an id as a single segment of a URL path, so that it cannot lead to another endpoint. */
export function pathSegment(text: string | number): string {
  // URL parsers resolve the segments "." and ".." even when their dots are percent-encoded once.
  return encodeURIComponent(text).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));
}
