/** Asked afresh each time, because people travel while the app stays open. */
export function guessTimeZone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}
