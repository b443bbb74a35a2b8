/** A sign-in under way keeps its record in local storage under a UUID; nothing else there does. */
export function isSignInRecordKey(key: string): boolean {
  return /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/.test(key);
}
