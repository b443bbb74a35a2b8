/*
 * Turns a priority into a sortable number, with 0 for low, missing or unknown ones.
 */
import type { FeedItem } from './feedItem';

const weights: Partial<Record<string, number>> = { critical: 100, urgent: 10, normal: 1 };

export function feedPriorityWeight({ priority }: Pick<FeedItem, 'priority'>): number {
  return weights[priority ?? 'low'] ?? 0;
}
