const appOrigin = 'https://app.invalid';

/** A place in the app, named from outside; the fallback for anything that leads elsewhere. */
export function safeAppPath(path: string | null | undefined, fallback = '/'): string {
  const place = path?.trim();
  if (!place || /^[a-z][a-z\d+.-]*:/i.test(place)) return fallback;
  try {
    const { origin, pathname, search, hash } = new URL(place, appOrigin);
    // "/.//host" is a path to the parser and an address to the next reader.
    return origin === appOrigin ? pathname.replace(/^\/+/, '/') + search + hash : fallback;
  } catch {
    return fallback;
  }
}
