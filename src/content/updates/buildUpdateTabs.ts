import type { FeedCategoryRecord, FeedItem } from '@/feed';

export type UpdateCategoryTab = {
  /** Id of the category. Undefined for the tab "All". */
  id?: number;
  name: string;
  allItems: FeedItem[];
  today: FeedItem[];
  others: FeedItem[];
};

/** Uses the time zone of the device. */
export function isPublishedToday({ pubDate }: FeedItem, now = new Date()): boolean {
  return new Date(pubDate).toDateString() === now.toDateString();
}

/** "All" first, then each category that has a priority. Tabs without items are left out. */
export function buildUpdateTabs(
  allName: string,
  categories: readonly FeedCategoryRecord[],
  items: readonly FeedItem[],
  now = new Date(),
): UpdateCategoryTab[] {
  const categoryTabs = categories
    .filter(({ priority }) => priority)
    .map(({ id, text }) => ({
      id,
      name: text,
      allItems: items.filter((item) => item.categories?.some((category) => category.id === id)),
    }));
  return [{ name: allName, allItems: [...items] }, ...categoryTabs]
    .filter(({ allItems }) => allItems.length > 0)
    .map((tab) => ({
      ...tab,
      today: tab.allItems.filter((item) => isPublishedToday(item, now)),
      others: tab.allItems.filter((item) => !isPublishedToday(item, now)),
    }));
}
