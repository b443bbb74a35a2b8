/** A number equals the text that reads as it, and nothing equals nothing. */
export function looselyEqual(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: rules compare so
  return a == b;
}
