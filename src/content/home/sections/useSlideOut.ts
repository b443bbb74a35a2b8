import { useState } from 'react';
import type { FeedItem } from '@/feed';
import { slideInMs } from './SlidingList';

type Departure = {
  /** When the person sent the item away. */
  time: string;
  /** What comes to stand in its place, or else stands before it. */
  neighbour: FeedItem | undefined;
};

/** Lets items slide out of a list, and only then go. */
export function useSlideOut(
  items: readonly FeedItem[],
  onGone: (item: FeedItem, departure: Departure) => void,
) {
  const [leaving, setLeaving] = useState<readonly string[]>([]);

  function slideOut(item: FeedItem): void {
    if (leaving.includes(item.guid)) return;
    const time = new Date().toISOString();
    const staying = items.filter(({ guid }) => !leaving.includes(guid));
    const place = staying.indexOf(item);
    const neighbour = staying[place + 1] ?? staying[place - 1];
    setLeaving([...leaving, item.guid]);

    // Not an effect: the item also goes when the person leaves the screen before it has slid out.
    setTimeout(() => {
      setLeaving((guids) => guids.filter((guid) => guid !== item.guid));
      onGone(item, { time, neighbour });
    }, slideInMs);
  }

  return { leaving, slideOut };
}
