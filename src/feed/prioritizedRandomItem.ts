import type { FeedItem } from './feedItem';
import { feedPriorityWeight } from './feedPriorityWeight';

/** One of the items of the highest priority, picked at random. */
export function prioritizedRandomItem<Item extends Pick<FeedItem, 'priority'>>(
  items: readonly Item[],
): Item | undefined {
  const [first] = [...items].sort((a, b) => feedPriorityWeight(b) - feedPriorityWeight(a));
  const candidates = items.filter(({ priority }) => priority === first?.priority);
  return candidates[Math.floor(Math.random() * candidates.length)];
}
