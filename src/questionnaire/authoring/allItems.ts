import type { QuestionItem } from '../model';

/**
 * Returns the items at every depth, parents before their members. Unlike `Questionnaire.questions`,
 * the array keeps all items that share a link id.
 */
export function allItems(items: readonly QuestionItem[] = []): QuestionItem[] {
  return items.flatMap((item) => [item, ...allItems(item.item)]);
}
