const schemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];
const appOrigin = 'https://app.invalid';

/**
 * Returns an untrusted link target if it is a path in the app or has one of the `schemes`, or else
 * undefined. This keeps out "javascript:" URLs.
 */
export function safeHref(address: string | null | undefined): string | undefined {
  // Browsers ignore tabs and line breaks in URLs, so "/\t/host" would lead to another site.
  const href = address?.replaceAll(/[\t\n\r]/g, '').trim();
  if (!href) return undefined;
  try {
    const { protocol, origin, href: whole } = new URL(href, appOrigin);
    if (!schemes.includes(protocol)) return undefined;
    const isOtherSite = /^[\\/]{2}/.test(href) && origin !== appOrigin;
    return isOtherSite ? whole : href;
  } catch {
    return undefined;
  }
}
