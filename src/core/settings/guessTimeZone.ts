/** Returns the device's time zone. Not cached, because people travel while the app stays open. */
export function guessTimeZone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}
