import { canStore, isBrowserOlderThan } from '@/core/browser';

/** The first version with which the app works; no Internet Explorer has one. */
const firstVersions = {
  internetExplorer: Number.POSITIVE_INFINITY,
  firefox: 49,
  chrome: 52,
  safari: 10,
};

/** A full storage counts too: its user must still be able to read their advice. */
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
