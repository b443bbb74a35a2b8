/*
 * Sorts the questions into tabs by matching category ids. An item with categories 1 and 2 appears
 * under both tabs and under "All", and an item without categories appears under "All" alone.
 */
import type { IntlShape } from 'react-intl';
import type { FeedCategoryRecord, FeedItem } from '@/feed';
import { vaccineMessages } from '../vaccineMessages';

/**
 * The string 'all' cannot clash with a category's numeric id.
 */
type FaqTab = { id: number | 'all'; name: string; allItems: readonly FeedItem[] };

/** "All" first, then a tab for each category. Tabs without questions are left out. */
export function filterCategories(
  categories: readonly FeedCategoryRecord[],
  items: readonly FeedItem[] = [],
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
): FaqTab[] {
  const tabs: FaqTab[] = [
    { id: 'all', name: formatMessage(vaccineMessages.allTab), allItems: items },
    ...categories.map(({ id, text }) => ({
      id,
      name: text,
      allItems: items.filter((item) => item.categories?.some((category) => category.id === id)),
    })),
  ];
  // This also drops "All" when there are no items, so the result can be empty.
  return tabs.filter(({ allItems }) => allItems.length > 0);
}
