const appOrigin = 'https://app.invalid';

/** Returns an untrusted path if it stays within the app, or else the fallback. */
export function safeAppPath(path: string | null | undefined, fallback = '/'): string {
  const place = path?.trim();
  if (!place || /^[a-z][a-z\d+.-]*:/i.test(place)) return fallback;
  try {
    const { origin, pathname, search, hash } = new URL(place, appOrigin);
    // "/.//host" is parsed to the path "//host", which a link would take for another site.
    return origin === appOrigin ? pathname.replace(/^\/+/, '/') + search + hash : fallback;
  } catch {
    return fallback;
  }
}
