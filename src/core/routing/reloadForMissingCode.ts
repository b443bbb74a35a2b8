const lastReloadKey = 'doveruzudu.lastChunkFailedReloadDate';
const pauseInMs = 10_000;

/**
 * Reloads the page when some of its code cannot be loaded, because a newer release may have
 * replaced that code. Returns false without a reload if the last one was within ten seconds, or if
 * the device is offline, where the page itself might not load again.
 */
export function reloadForMissingCode(): boolean {
  if (!navigator.onLine) return false;
  try {
    const lastReload = Date.parse(sessionStorage.getItem(lastReloadKey) ?? '');
    if (Date.now() - lastReload <= pauseInMs) return false;
    sessionStorage.setItem(lastReloadKey, new Date().toISOString());
  } catch {
    // Without session storage the last reload is unknown, so the page could reload endlessly.
    return false;
  }
  window.location.reload();
  return true;
}
