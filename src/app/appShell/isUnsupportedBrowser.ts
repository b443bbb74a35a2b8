import { canStore, isBrowserOlderThan } from '@/core/browser';

/** The first version with which the app works; no Internet Explorer has one. */
const firstVersions = {
  internetExplorer: Number.POSITIVE_INFINITY,
  firefox: 49,
  chrome: 52,
  safari: 10,
};

/** A storage that holds entries but takes no more is only full, which must not hide an advice. */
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
