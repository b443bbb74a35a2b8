/*
 * Gives a page its display name: the group's text without markdown, or, if the text is missing or
 * empty, its number, so page 0 becomes "Page 1".
 */
import type { IntlShape } from 'react-intl';
import type { QuestionItem } from '@/questionnaire/model';
import { formatMessageOrString, removeMarkdown } from '@/ui';
import { pagedMessages } from './pagedMessages';

/** `page` counts from 0. */
export function formatPageTitle(intl: IntlShape, { text }: QuestionItem, page: number): string {
  if (text) return removeMarkdown(text);
  return formatMessageOrString(intl, {
    ...pagedMessages.pageNumber,
    values: { number: page + 1 },
  });
}
