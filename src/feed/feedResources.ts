import { resourceFactory } from '@/core/query';
import type { FeedItem } from './feedItem';

export const feedListResource = resourceFactory.makeQueryDocument<FeedItem[]>({
  type: 'Feed',
  endpoint: 'feed',
  path: 'feed-items?{args.qs}',
});

export const feedItemResource = resourceFactory.makeQueryDocument<FeedItem>({
  type: 'Feed',
  endpoint: 'feed',
  path: 'feed-items/{args.id}',
});
