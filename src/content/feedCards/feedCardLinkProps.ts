import { parseQuery } from '@/core/query';
import { safeHref } from '@/core/safety';

type LinkProps = { href: string } | { to: string };

/** Where a card leads. Screens of the app learn that the user came from the home screen. */
export function feedCardLinkProps(link: string | null | undefined): LinkProps | undefined {
  const address = safeHref(link);
  if (!address) return undefined;
  if (/^[a-z]+:/i.test(address)) return { href: address };

  const [, path = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? [];
  if ('from' in parseQuery(query)) return { to: address };
  return { to: `${path}?${query && `${query}&`}from=/home${fragment}` };
}
