import { mergeQuery } from '@/core/query';

/** The current URL with another page number, from 0. Other query parameters are kept. */
export function pageUrl(page: number): string {
  return `${window.location.pathname}?${mergeQuery({ page })}`;
}
