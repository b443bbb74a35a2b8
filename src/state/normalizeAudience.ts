import type { Audience } from './covidAppState';

/** Adds a missing tag "everyone", without which feed items for everybody would disappear. */
export function normalizeAudience(tags: readonly unknown[]): Audience {
  const texts = withoutRepeats(tags.filter((tag) => typeof tag === 'string'));
  return texts.includes('*') || texts.includes('everyone') ? texts : [...texts, 'everyone'];
}

export function withoutRepeats(tags: Audience): Audience {
  return [...new Set(tags)];
}

/** Whether a reply's value is a non-empty array of tags. */
export function isAudience(value: unknown): value is Audience {
  return Array.isArray(value) && value.length > 0 && value.every((tag) => typeof tag === 'string');
}

/** Returns a tag up to its last colon, such as "geo:prov:", or all of a tag that has no colon. */
export const kindOf = (tag: string) => tag.slice(0, tag.lastIndexOf(':') + 1) || tag;
