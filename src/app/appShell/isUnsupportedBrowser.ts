import { canStore, isBrowserOlderThan } from '@/core/browser';

/** The oldest supported version of each browser. Internet Explorer is not supported at all. */
const firstVersions = {
  internetExplorer: Number.POSITIVE_INFINITY,
  firefox: 49,
  chrome: 52,
  safari: 10,
};

/** Also true if the storage is full, because the user must still be able to read their advice. */
function hasStorage(): boolean {
  try {
    return canStore() || localStorage.length > 0;
  } catch {
    return false;
  }
}

export function isUnsupportedBrowser(): boolean {
  return !hasStorage() || isBrowserOlderThan(firstVersions);
}
