import { canStore, isBrowserOlderThan } from '@/core/browser';

/** The oldest supported version of each browser. Internet Explorer is not supported at all. */
const firstVersions = {
  internetExplorer: Number.POSITIVE_INFINITY,
  firefox: 49,
  chrome: 52,
  safari: 10,
};

export function isUnsupportedBrowser(): boolean {
  return !canStore() || isBrowserOlderThan(firstVersions);
}
