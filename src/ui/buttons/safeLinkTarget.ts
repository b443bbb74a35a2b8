import { safeHref } from '@/core/safety';

type LinkTarget = {
  /** Another site, an app of the device (mail, phone, messages), or a screen of this app. */
  kind: 'web' | 'device' | 'route';
  href: string;
};

/** Where a link may lead; nothing for an address that could do harm. */
export function safeLinkTarget(address: string | undefined): LinkTarget | undefined {
  const href = safeHref(address);
  if (!href) return undefined;
  if (/^https?:/i.test(href)) return { kind: 'web', href };
  return { kind: /^[a-z]+:/i.test(href) ? 'device' : 'route', href };
}
