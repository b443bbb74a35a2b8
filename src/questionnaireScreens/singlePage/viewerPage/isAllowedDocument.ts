/**
 * Allows documents of the API's origin and blob URLs of the app. The API's URL comes from the
 * settings, never from a query parameter, which anybody could change.
 */
export function isAllowedDocument(file: string, api: string | undefined): boolean {
  try {
    const { protocol, origin } = new URL(file);
    if (protocol === 'blob:') return origin === window.location.origin;
    return /^https?:$/.test(protocol) && Boolean(api) && origin === new URL(api as string).origin;
  } catch {
    return false;
  }
}
