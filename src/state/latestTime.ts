/** The newest of some date texts, in UTC; those that are missing or unreadable don't count. */
export function latestTime(times: readonly (string | undefined)[]): string | undefined {
  const moments = times.map((time) => Date.parse(time ?? '')).filter(Number.isFinite);
  return moments.length ? new Date(Math.max(...moments)).toISOString() : undefined;
}
