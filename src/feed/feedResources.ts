/*
 * Describes two feed requests, one for a list filtered by query string and one for a single item
 * by id. Both use parseFeedItem on the reply, so faulty fields are repaired the same way.
 */
import { arrayOf, objectOf, resourceFactory } from '@/core/query';
import type { FeedItem } from './feedItem';
import { parseFeedItem } from './parseFeedItem';

export const feedListResource = resourceFactory.makeQueryDocument<FeedItem[]>({
  type: 'Feed',
  endpoint: 'feed',
  path: 'feed-items?{args.qs}',
  parseReply: arrayOf(parseFeedItem),
});

export const feedItemResource = resourceFactory.makeQueryDocument<FeedItem>({
  type: 'Feed',
  endpoint: 'feed',
  path: 'feed-items/{args.id}',
  parseReply: objectOf(parseFeedItem),
});
