/*
 * Describes the requests for listing, adding, liking and unliking posts, and checks the posts in
 * their replies with a shared parser.
 */
import { arrayOf, objectOf, resourceFactory } from '@/core/query';
import type { JsonObject } from '@/vocabulary';

/** A post on the wall of kindness. */
export type Kindness = { id: number; text: string; created_at: string; likeCount: number };

function parseKindness(post: JsonObject): JsonObject | undefined {
  // Rejects a post without an id or a text, which the cards and the like references depend on. An
  // id of 0 passes.
  if (post.id === undefined || post.id === null || typeof post.text !== 'string') return undefined;
  // The count is always a number from 0 up: "4" becomes 4, while -2, a missing value and "abc"
  // become 0.
  return { ...post, likeCount: Math.max(0, Number(post.likeCount) || 0) };
}

const kindness = {
  type: 'Kindness',
  endpoint: 'feed',
  parseReply: objectOf(parseKindness),
} as const;

/**
 * `parseReply` has to follow the spread, because it replaces the parser for a single post with one
 * for a list.
 */
export const kindnessListResource = resourceFactory.makeQueryDocument<Kindness[]>({
  ...kindness,
  path: 'kindnesses?{args.qs}',
  parseReply: arrayOf(parseKindness),
});

export const addKindnessResource = resourceFactory.makeMutationDocument<Kindness>({
  ...kindness,
  path: 'kindnesses',
  method: 'POST',
});

// The server counts a device once, however often the request arrives.
const vote = { ...kindness, method: 'POST', isRepeatable: true } as const;

/**
 * `useKindnessLikes` uses this `name` as the key of its optimistic response, so both must change
 * together.
 */
export const KindnessLike = resourceFactory.makeMutationDocument<Kindness>({
  ...vote,
  name: 'KindnessLike',
  path: 'kindnesses/{args.id}/like',
});

export const KindnessUnlike = resourceFactory.makeMutationDocument<Kindness>({
  ...vote,
  name: 'KindnessUnlike',
  path: 'kindnesses/{args.id}/unlike',
});
