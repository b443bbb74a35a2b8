/**
 * The local storage keys that belong to the device and outlast a sign-out. Every other entry is
 * removed, because the next person could see it. A key that waits for an account contains its
 * `accountHash`.
 */
const deviceKeys: readonly RegExp[] = [
  /^(deviceUuid|deviceId|signOutMark)$/,
  // Changes that the store has yet to save.
  /^persist:\w+\.(changes|unmerged)$/,
  // Marks of entries that `persistStorage` has yet to remove.
  /\.discarded$/,
  // Consents that the server does not have yet.
  /^pendingConsents-/,
  // Red check-ins whose report may be lost.
  /^redCheckIn-/,
];

/** Removes what the browser's synchronous storages hold of the user, cookies included. */
export function clearUserStorage(): void {
  for (const key of Object.keys(localStorage)) {
    if (!deviceKeys.some((pattern) => pattern.test(key))) localStorage.removeItem(key);
  }
  sessionStorage.clear();
  // The library of the identity service keeps the account's id in a cookie.
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: older browsers lack the Cookie Store API.
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}
