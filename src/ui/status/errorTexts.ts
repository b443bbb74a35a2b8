import type { SectionError } from './sectionError';

const isText = (value: unknown) =>
  (typeof value === 'string' && value.trim() !== '') || typeof value === 'number';

/**
 * Returns the fields of an error that can be shown as text. The error of a failed request has the
 * fields of the response, whose values may be of any type.
 */
export function errorTexts({ status, statusText, message, issue }: SectionError) {
  return {
    response: [status, statusText].filter(isText).join(' '),
    message: isText(message) ? message : undefined,
    diagnostics: Array.isArray(issue)
      ? issue.map((entry) => entry?.diagnostics).filter(isText)
      : [],
  };
}
