import { parseQuery, stringifyQuery } from '@/core/query';
import { safeAppPath } from '@/core/safety';
import type { Audience } from '@/state';

/** What the address of an action says of the way there and onwards. */
type ActionQuery = {
  from?: string;
  navigateTo?: string;
  /** Done for somebody else. */
  isIncognito: boolean;
  /** Of the questionnaire, where it has several. */
  page?: string | null;
};

export function readActionQuery(search: string): ActionQuery {
  const { from, navigateTo, incognito, page } = parseQuery(search);
  return {
    from: from ? safeAppPath(from) : undefined,
    navigateTo: safeAppPath(navigateTo, '') || undefined,
    isIncognito: Boolean(incognito),
    page,
  };
}

/** Slashes and colons may stand in a query as they are. */
const encode = (text: string) => text.replace(/[%&#+\s]/g, encodeURIComponent);

/**
 * Where an action leads once it is done, with what the next screen needs to know. Without an
 * audience the answers could not be judged.
 */
export function nextAddress(
  actionId: string,
  { from, navigateTo, isIncognito }: ActionQuery,
  audience: Audience | undefined,
): string {
  if (!navigateTo) return from ?? '/';
  const parameters = [
    `actionId=${encode(actionId)}`,
    from && `from=${encode(from)}`,
    from && audience && stringifyQuery({ audience }),
    isIncognito && 'incognito=true',
    !audience && 'unjudged=true',
  ].filter(Boolean);
  return `${navigateTo}${navigateTo.includes('?') ? '&' : '?'}${parameters.join('&')}`;
}
