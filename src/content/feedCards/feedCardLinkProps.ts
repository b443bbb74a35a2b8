import { parseQuery } from '@/core/query';
import { safeHref } from '@/core/safety';

type LinkProps = { href: string } | { to: string };

/**
 * Props for the link of a card. Links to screens of the app get `from=/home`, so that these screens
 * know where the user came from.
 */
export function feedCardLinkProps(link: string | null | undefined): LinkProps | undefined {
  const address = safeHref(link);
  if (!address) return undefined;
  if (/^[a-z]+:/i.test(address)) return { href: address };

  const [, path = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? [];
  if ('from' in parseQuery(query)) return { to: address };
  return { to: `${path}?${query && `${query}&`}from=/home${fragment}` };
}
