/*
 * Shows an item's picture, or a bundled substitute once loading has failed.
 */
import { useState } from 'react';
import type { FeedItem } from '@/feed';
import { ListCard } from '@/ui';
import missingPicture from './pictures/missing.svg';

type Props = NonNullable<FeedItem['media']>;

export function ItemPicture({ url, alternativeText }: Props) {
  // Remembers the failed URL instead of a flag, so a new url is tried afresh.
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <ListCard.Image
      src={failedUrl === url ? missingPicture : url}
      alt={alternativeText ?? ''}
      loading="lazy"
      onError={() => setFailedUrl(url)}
    />
  );
}
