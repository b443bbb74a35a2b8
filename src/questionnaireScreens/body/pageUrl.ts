import { mergeQuery } from '@/core/query';

/** The address of a page, numbered from 0; the rest of the query stays. */
export function pageUrl(page: number): string {
  return `${window.location.pathname}?${mergeQuery({ page })}`;
}
