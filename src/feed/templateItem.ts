import type { FeedItem } from './feedItem';

type Values = Readonly<Record<string, string | number>>;

/** Replaces each "${key}" by its value. Placeholders without a value stay. */
export function fillTextTemplate(
  text: string | null | undefined,
  values: Values | undefined,
): string | undefined {
  if (!text || !values) return undefined;
  return Object.entries(values).reduce(
    (filled, [key, value]) => filled.split(`\${${key}}`).join(String(value)),
    text,
  );
}

/** A copy of the item with the placeholders of its title and content filled. */
export function templateItem<Item extends Pick<FeedItem, 'title' | 'content'>>(
  item: Item | undefined,
  values: Values,
): Item | undefined {
  return (
    item && {
      ...item,
      title: fillTextTemplate(item.title, values) ?? '',
      content: fillTextTemplate(item.content, values) ?? '',
    }
  );
}
