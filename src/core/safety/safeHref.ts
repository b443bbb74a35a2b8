const schemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];
const appOrigin = 'https://app.invalid';

/**
 * A link target from outside, when it can do no harm: the web, an e-mail, a call, a text message
 * or a place in the app. Nothing for every other scheme.
 */
export function safeHref(address: string | null | undefined): string | undefined {
  // Browsers pass over tabs and line breaks: with one between its slashes, "//host" still leaves.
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
