// The first match decides, because Chrome's user agent contains "Safari" too.
const versionPatterns = [
  ['internetExplorer', /(?:MSIE |Trident\/.*rv:)(\d+)/],
  ['firefox', /Firefox\/(\d+)/],
  ['chrome', /Chrome\/(\d+)/],
  ['safari', /^(?!.*Android).*Version\/(\d+).*Safari/],
] as const;

type Versions = Record<(typeof versionPatterns)[number][0], number>;

/** Returns false for browsers that are not in `versionPatterns`. */
export function isBrowserOlderThan(firstVersions: Versions): boolean {
  for (const [browser, pattern] of versionPatterns) {
    const version = pattern.exec(navigator.userAgent)?.[1];
    if (version) return Number(version) < firstVersions[browser];
  }
  return false;
}
