import { safeHref } from '@/core/safety';
import type { SectionError } from './sectionError';

/**
 * The way out that the app itself offers with an error. The error of a request carries whatever
 * fields its answer had, so an action in there could lead anywhere.
 */
export function ownAction(error: SectionError): SectionError['action'] {
  const isFromAnswer = 'status' in error;
  const url = safeHref(error.action?.url);
  return !isFromAnswer && error.action && url && /^https?:/i.test(url)
    ? { text: error.action.text, url }
    : undefined;
}
