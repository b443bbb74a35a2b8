import { arrayOf, resourceFactory } from '@/core/query';

export type FeedCategoryRecord = { id: number; text: string; priority?: number };

/** The categories by which updates and vaccine questions are grouped. */
export const Category = resourceFactory.makeQueryDocument<FeedCategoryRecord[]>({
  type: 'Category',
  endpoint: 'feed',
  path: 'categories?{args.qs}',
  parseReply: arrayOf((category) => (typeof category.text === 'string' ? category : undefined)),
});
