const lastReloadKey = 'doveruzudu.lastChunkFailedReloadDate';
const pauseInMs = 10_000;

/**
 * Code that cannot be loaded may have been replaced by a newer version, which a reload brings. Tells
 * whether the page reloads: not twice within ten seconds, and not without a network, since the page
 * itself could then be lost.
 */
export function reloadForMissingCode(): boolean {
  if (!navigator.onLine) return false;
  try {
    const lastReload = Date.parse(sessionStorage.getItem(lastReloadKey) ?? '');
    if (Date.now() - lastReload <= pauseInMs) return false;
    sessionStorage.setItem(lastReloadKey, new Date().toISOString());
  } catch {
    // Nothing would remember the reload, so it could go on for ever.
    return false;
  }
  window.location.reload();
  return true;
}
