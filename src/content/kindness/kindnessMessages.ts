/*
 * Holds the texts of the wall and of the like button on its cards.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

/**
 * `like` and `liked` are the end of the button's accessible name and follow the count, so
 * translations should read well after "3 likes, ".
 */
type Values = Record<'title' | 'description' | 'addToWOK' | 'like' | 'liked', NoMessageValues> & {
  likeCount: { count: number };
};

/**
 * In English, `likeCount` gives "1 like" for 1, but "0 likes" and "3 likes" for 0 and 3.
 */
export const kindnessMessages = defineMessages<Values>({
  title: { id: 'omv.containers.kindness.wall.title', defaultMessage: 'Wall of Kindness' },
  description: {
    id: 'omv.containers.kindness.wall.description',
    defaultMessage: 'See acts of kindness happening across Velmora',
  },
  addToWOK: {
    id: 'omv.containers.kindness.wall.addToWOK',
    defaultMessage: 'Add to Wall of Kindness',
  },
  like: { id: 'omv.containers.kindness.wall.like', defaultMessage: 'like' },
  liked: { id: 'omv.containers.kindness.wall.liked', defaultMessage: 'liked' },
  likeCount: {
    id: 'omv.containers.kindness.wall.likeCount',
    defaultMessage: '{count} {count, plural, one {like} other {likes}}',
  },
});
