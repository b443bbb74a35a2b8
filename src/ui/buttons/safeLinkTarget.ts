import { safeHref } from '@/core/safety';

type LinkTarget = {
  /** "web" is another site, "device" a mail, phone or message link, "route" one of our screens. */
  kind: 'web' | 'device' | 'route';
  href: string;
};

/** Classifies the URL of a link. Returns undefined for a missing or unsafe URL. */
export function safeLinkTarget(address: string | undefined): LinkTarget | undefined {
  const href = safeHref(address);
  if (!href) return undefined;
  if (/^https?:/i.test(href)) return { kind: 'web', href };
  return { kind: /^[a-z]+:/i.test(href) ? 'device' : 'route', href };
}
