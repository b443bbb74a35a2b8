import { type ReactNode, useState } from 'react';
import { Button } from '@/ui';
import { limitedListMessages } from './limitedListMessages';

type Props<Item> = {
  items: readonly Item[] | null | undefined;
  pageSize?: number;
  /** `focusIndex` is the place of the first item of the last page. */
  children: (item: Item, index: number, focusIndex: number) => ReactNode;
};

/** A long list, one page more at each press. */
export function LimitedList<Item>({ items, pageSize = 10, children }: Props<Item>) {
  const [pages, setPages] = useState(1);
  if (!items?.length) return null;

  const shown = items.slice(0, pages * pageSize);
  const hiddenCount = items.length - shown.length;
  const focusIndex = (Math.ceil(shown.length / pageSize) - 1) * pageSize;
  return (
    <>
      {shown.map((item, index) => children(item, index, focusIndex))}
      {hiddenCount > 0 && (
        <Button.Secondary
          text={{
            ...limitedListMessages.loadMore,
            values: { count: Math.min(hiddenCount, pageSize) },
          }}
          onClick={() => setPages(pages + 1)}
        />
      )}
    </>
  );
}
