/** Whether a local storage key belongs to an unfinished sign-in. Only these keys are UUIDs. */
export function isSignInRecordKey(key: string): boolean {
  return /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/.test(key);
}
