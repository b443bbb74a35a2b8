import { canStore, isBrowserOlderThan } from '@/core/browser';

/** The first version with which the app works; no Internet Explorer has one. */
const firstVersions = {
  internetExplorer: Number.POSITIVE_INFINITY,
  firefox: 49,
  chrome: 52,
  safari: 10,
};

export function isUnsupportedBrowser(): boolean {
  return !canStore() || isBrowserOlderThan(firstVersions);
}
