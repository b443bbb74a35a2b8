// The first pattern that fits names the browser: Chrome's user agent mentions Safari too.
const versionPatterns = [
  ['internetExplorer', /(?:MSIE |Trident\/.*rv:)(\d+)/],
  ['firefox', /Firefox\/(\d+)/],
  ['chrome', /Chrome\/(\d+)/],
  ['safari', /^(?!.*Android).*Version\/(\d+).*Safari/],
] as const;

type Versions = Record<(typeof versionPatterns)[number][0], number>;

/** A browser that is none of these counts as new enough. */
export function isBrowserOlderThan(firstVersions: Versions): boolean {
  for (const [browser, pattern] of versionPatterns) {
    const version = pattern.exec(navigator.userAgent)?.[1];
    if (version) return Number(version) < firstVersions[browser];
  }
  return false;
}
