import { safeHref } from '@/core/safety';

/**
 * Returns the URL of a document if it is an HTTP URL or a blob URL of this origin, else undefined.
 */
export function documentHref(address: string | undefined): string | undefined {
  if (address?.startsWith(`blob:${window.location.origin}/`)) return address;
  const href = safeHref(address);
  return href && /^https?:/i.test(href) ? href : undefined;
}
