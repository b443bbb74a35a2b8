import { mergeQuery, parseQuery } from '@/core/query';
import { safeAppPath, safeDecode } from '@/core/safety';

/**
 * Returns the URL to open after an e-mail address is confirmed: the `redirect` parameter of
 * `search`, with the task and the address added to its query.
 */
export function continueTarget(search: string, email = ''): string {
  const { redirect, taskId, planType } = parseQuery(search);
  if (!redirect) return '/';
  const [, path, ownQuery, hash] = /^([^?#]*)([^#]*)(.*)$/s.exec(redirect) ?? [];
  const added = { ...(taskId && { taskId }), ...(planType && { planType }), email };
  const target = `${path}?${mergeQuery(added, ownQuery ?? '')}${hash}`;
  // + & # % would change the meaning of the query, so they stay encoded.
  return safeAppPath(safeDecode(target.replaceAll(/%(2B|26|23|25)/g, '%25$1')));
}
