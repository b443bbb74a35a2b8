type Item<T> = { linkId?: string; item?: T[] };

/** Every item of a questionnaire or of a response by its link id, parents before their members. */
export function indexItems<T extends Item<T>>(
  items: readonly T[] | undefined,
  index = new Map<string, T>(),
): Map<string, T> {
  for (const item of items ?? []) {
    index.set(item.linkId ?? '', item);
    indexItems(item.item, index);
  }
  return index;
}
