/*
 * Lists short posts, stores new ones and counts their likes. Liking and unliking share one
 * function, which changes a post's `likeCount` and the list of likes together, so that the two
 * stay in step.
 */
import { requireFields, requireFound } from '../checks';
import { type Call, Refusal, type Route } from '../route';
import { sorted } from '../sorted';

const longestPost = 300;

function answerLike({ params, body, collections }: Call, isLiked: boolean) {
  const { deviceId } = requireFields(body, 'deviceId');
  const kindness = requireFound(collections.kindnesses.find(({ id }) => String(id) === params.id));

  // A like counts once for each device, however often it is sent.
  const likes = collections.kindnessLikes;
  // Post 7 and device `ab` give the entry `7 ab`.
  const like = `${kindness.id} ${deviceId}`;
  // True only if the wanted state differs from the stored one, so an unlike without an earlier
  // like changes nothing either.
  if (isLiked !== likes.includes(like)) {
    kindness.likeCount = Math.max(0, kindness.likeCount + (isLiked ? 1 : -1));
    collections.kindnessLikes = isLiked
      ? [...likes, like]
      : likes.filter((other) => other !== like);
  }
  return kindness;
}

export default [
  {
    method: 'GET',
    path: '/feed/kindnesses',
    answer: ({ query, collections }) => sorted(collections.kindnesses, query),
  },
  {
    method: 'POST',
    path: '/feed/kindnesses',
    answer({ body, collections }) {
      const { text } = requireFields(body, 'text');
      // `trim` only serves to refuse blank posts. The text is stored as sent, and its outer blanks
      // count towards the limit.
      if (typeof text !== 'string' || !text.trim() || text.length > longestPost) {
        throw new Refusal(400, `A post has 1 to ${longestPost} characters`);
      }
      // The new id is one above the highest: 3 and 9 give 10, and an empty list gives 1.
      const kindness = {
        id: Math.max(0, ...collections.kindnesses.map(({ id }) => id)) + 1,
        text,
        created_at: new Date().toISOString(),
        likeCount: 0,
      };
      collections.kindnesses.push(kindness);
      return kindness;
    },
  },
  {
    method: 'POST',
    path: '/feed/kindnesses/:id/like',
    answer: (call) => answerLike(call, true),
  },
  {
    method: 'POST',
    path: '/feed/kindnesses/:id/unlike',
    answer: (call) => answerLike(call, false),
  },
] satisfies Route[];
