import { safeHref } from '@/core/safety';
import type { SectionError } from './sectionError';

/**
 * Returns the `action` of an error only if the app itself created the error. A failed request has
 * the fields of its response, where an `action` could link anywhere.
 */
export function ownAction(error: SectionError): SectionError['action'] {
  const isFromAnswer = 'status' in error;
  const url = safeHref(error.action?.url);
  return !isFromAnswer && error.action && url && /^https?:/i.test(url)
    ? { text: error.action.text, url }
    : undefined;
}
