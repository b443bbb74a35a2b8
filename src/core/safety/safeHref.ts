const schemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];
const appOrigin = 'https://app.invalid';

/**
 * A link target from outside, when it can do no harm: the web, an e-mail, a call, a text message
 * or a place in the app. Nothing for every other scheme.
 */
export function safeHref(address: string | null | undefined): string | undefined {
  const href = address?.trim();
  if (!href) return undefined;
  try {
    // Read as the browser will read it, tabs and line breaks inside the scheme included.
    const { protocol, origin, href: whole } = new URL(href, appOrigin);
    if (!schemes.includes(protocol)) return undefined;
    const isOtherSite = /^[\\/]{2}/.test(href) && origin !== appOrigin;
    return isOtherSite ? whole : href;
  } catch {
    return undefined;
  }
}
