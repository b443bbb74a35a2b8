import { useState } from 'react';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { deviceInfo } from '@/core/native';
import {
  normalizeResourceResponse,
  type QueryError,
  useQueryClient,
  useResourceMutation,
} from '@/core/query';
import { useAppSelector, useAppStore } from '@/core/store';
import { selectLikes, setLike } from '@/state';
import { type Kindness, KindnessLike, KindnessUnlike } from './kindnessResources';

const referenceOf = ({ id }: Kindness) => `Kindness/${id}`;

const countAfter = (count: number, like: boolean) => Math.max(0, count + (like ? 1 : -1));

/**
 * Maps the reference of each post with a running request to the liked state that the request sends.
 * This is not React state, since a request can outlive the screen.
 */
const inFlight = new Map<string, boolean>();

/** Likes and unlikes posts. A post has one request at a time, and the user's last tap counts. */
export function useKindnessLikes() {
  const store = useAppStore();
  const client = useQueryClient();
  const logEvent = useLogEvent();
  const likes = useAppSelector(selectLikes);
  const [sendLike] = useResourceMutation(KindnessLike);
  const [sendUnlike] = useResourceMutation(KindnessUnlike);
  const [error, setError] = useState<QueryError>();

  function send(post: Kindness, like: boolean) {
    const cached = client.readResource<Kindness>(referenceOf(post)) ?? post;
    const expected = { ...cached, likeCount: countAfter(cached.likeCount, like) };
    return (like ? sendLike : sendUnlike)({
      variables: { id: post.id, input: { deviceId: deviceInfo.info.uuid } },
      optimisticResponse: {
        [like ? 'KindnessLike' : 'KindnessUnlike']: normalizeResourceResponse(expected, 'Kindness'),
      },
    });
  }

  async function changeLike(post: Kindness, like: boolean): Promise<void> {
    const reference = referenceOf(post);
    const { wallOfKindnessLiked, wallOfKindnessUnliked } = AnalyticsEventName;
    store.dispatch(setLike(reference, like));
    logEvent(like ? wallOfKindnessLiked : wallOfKindnessUnliked);
    setError(undefined);
    if (inFlight.has(reference)) return;

    let confirmed = !like;
    try {
      while (selectLikes(store.getState())[reference] === !confirmed) {
        inFlight.set(reference, !confirmed);
        await send(post, !confirmed);
        confirmed = !confirmed;
      }
    } catch (failure) {
      store.dispatch(setLike(reference, confirmed));
      setError(failure as QueryError);
    } finally {
      inFlight.delete(reference);
    }
  }

  const isLiked = (post: Kindness) => likes[referenceOf(post)] === true;

  /** The number of likes, including the user's own tap if its request has not been sent yet. */
  function countOf(post: Kindness): number {
    const isWaiting = inFlight.get(referenceOf(post)) === !isLiked(post);
    return isWaiting ? countAfter(post.likeCount, isLiked(post)) : post.likeCount;
  }

  return { isLiked, countOf, changeLike, error };
}
