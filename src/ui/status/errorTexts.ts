import type { SectionError } from './sectionError';

const isText = (value: unknown) =>
  (typeof value === 'string' && value.trim() !== '') || typeof value === 'number';

/** What an error says. That of a request carries its answer, with anything under these names. */
export function errorTexts({ status, statusText, message, issue }: SectionError) {
  return {
    response: [status, statusText].filter(isText).join(' '),
    message: isText(message) ? message : undefined,
    diagnostics: Array.isArray(issue)
      ? issue.map((entry) => entry?.diagnostics).filter(isText)
      : [],
  };
}
