import type { Audience } from '@/state';
import type { FeedItem } from './feedItem';
import { parseAudienceCounts } from './parseAudienceCounts';

const comparisons: Record<string, (count: number, limit: number) => boolean> = {
  '<': (count, limit) => count < limit,
  '>': (count, limit) => count > limit,
  '<=': (count, limit) => count <= limit,
  '>=': (count, limit) => count >= limit,
};

const everybody: readonly string[] = ['*', 'everyone'];

/** The item's lists of tags, one for each audience. An item without audiences is for everyone. */
export function audienceTags({ audiences }: Pick<FeedItem, 'audiences'>): string[][] {
  if (!audiences?.length) return [['everyone']];
  return audiences.map(({ reference }) => reference.split(',').map((tag) => tag.trim()));
}

/** Whether the device holds every tag of at least one of the item's audiences. */
export function matchesAudience(item: Pick<FeedItem, 'audiences'>, audience: Audience): boolean {
  const isSatisfied = (tag: string): boolean => {
    const [, counter, operator, limit] = /^((?:feature|action).*?)([<>]=?)(\d+)/.exec(tag) ?? [];
    if (counter && operator) {
      const count = parseAudienceCounts(audience)[counter] ?? 0;
      return comparisons[operator]?.(count, Number(limit)) ?? false;
    }
    return everybody.includes(tag)
      ? audience.some((held) => everybody.includes(held))
      : audience.includes(tag);
  };
  return audienceTags(item).some((tags) => tags.every(isSatisfied));
}
