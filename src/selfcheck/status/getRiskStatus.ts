import type { FeedItem } from '@/feed';

export type RiskStatus = 'unknown' | 'expired' | 'red' | 'green';

type Signs = {
  /** What the status screens say to this audience. */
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
