import { safeHref } from '@/core/safety';

/** Where a document may lie: on the web, or in the memory of this page. */
export function documentHref(address: string | undefined): string | undefined {
  if (address?.startsWith(`blob:${window.location.origin}/`)) return address;
  const href = safeHref(address);
  return href && /^https?:/i.test(href) ? href : undefined;
}
