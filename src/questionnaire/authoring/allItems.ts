import type { QuestionItem } from '../model';

/** Parents before their members. Unlike the question map, it keeps items that share a link id. */
export function allItems(items: readonly QuestionItem[] = []): QuestionItem[] {
  return items.flatMap((item) => [item, ...allItems(item.item)]);
}
