import { parseQuery, stringifyQuery } from '@/core/query';
import { safeAppPath } from '@/core/safety';
import type { Audience } from '@/state';

/** Parameters in an action's URL: `from` is the screen before it, `navigateTo` the one after it. */
type ActionQuery = {
  from?: string;
  navigateTo?: string;
  /** Whether the person answers for somebody else. */
  isIncognito: boolean;
  /** The page to show, for a questionnaire with several pages. */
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

/** Like `encodeURIComponent`, but keeps slashes and colons, which a query may contain. */
const encode = (text: string) => text.replace(/[%&#+\s]/g, encodeURIComponent);

/** Returns the URL of the screen that follows the action, with the parameters for that screen. */
export function nextAddress(
  actionId: string,
  { from, navigateTo, isIncognito }: ActionQuery,
  audience: Audience,
): string {
  if (!navigateTo) return from ?? '/';
  const parameters = [
    `actionId=${encode(actionId)}`,
    from && `from=${encode(from)}`,
    from && stringifyQuery({ audience }),
    isIncognito && 'incognito=true',
  ].filter(Boolean);
  return `${navigateTo}${navigateTo.includes('?') ? '&' : '?'}${parameters.join('&')}`;
}
