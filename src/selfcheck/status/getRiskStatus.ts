import type { FeedItem } from '@/feed';

export type RiskStatus = 'unknown' | 'expired' | 'red' | 'green';

type Signs = {
  /** The feed item that explains the status. Without one the status is unknown. */
  statusItem?: FeedItem;
  /** The audience holds the red tag. */
  redStatus: boolean;
  hasExpired?: boolean;
};

export function getRiskStatus({ statusItem, redStatus, hasExpired }: Signs): RiskStatus {
  if (!statusItem) return 'unknown';
  if (hasExpired) return 'expired';
  return redStatus ? 'red' : 'green';
}
