/*
 * Builds what sharing an update needs: its link, with the id passed through `pathSegment`, and the
 * analytics properties naming source page and target.
 */
import { createPath, type Location } from 'history';
import { pathSegment } from '@/core/safety';
import type { FeedItem } from '@/feed';
import { shareUrl } from '@/shell/sharing';

export const updateShareUrl = (id: string) => shareUrl(`/updates/${pathSegment(id)}`);

/** The analytics properties of a shared update. */
export function updateSharePayload({ id, link }: FeedItem, location: Location) {
  return { from: createPath(location), to: link, id };
}
