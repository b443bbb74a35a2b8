/** Documents of the API, and those that the app holds in its memory. The page's address decides nothing. */
export function isAllowedDocument(file: string, api: string | undefined): boolean {
  try {
    const { protocol, origin } = new URL(file);
    if (protocol === 'blob:') return origin === window.location.origin;
    return /^https?:$/.test(protocol) && Boolean(api) && origin === new URL(api as string).origin;
  } catch {
    return false;
  }
}
