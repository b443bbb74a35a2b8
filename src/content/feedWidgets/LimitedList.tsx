import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { Button } from '@/ui';
import { limitedListMessages } from './limitedListMessages';

const More = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  paddingBlock: theme.spacing(2),
}));

type Props<Item> = {
  items: readonly Item[] | null | undefined;
  pageSize?: number;
  /** Text of the button that shows more. `count` is the number of items that it adds. */
  showMoreMessage?: MessageDescriptor;
  /** `isFirstNew` is true for the item to focus, which a press of the button has just added. */
  children: (item: Item, index: number, isFirstNew: boolean) => ReactNode;
};

/** Shows the first page of a long list, and one more page after each press of the button. */
export function LimitedList<Item>(props: Props<Item>) {
  const { items, pageSize = 10, showMoreMessage = limitedListMessages.loadMore, children } = props;
  const [pages, setPages] = useState(1);
  // Reset once the new items have been rendered, because the list may show other items later.
  const [firstNew, setFirstNew] = useState<number>();
  useEffect(() => {
    if (firstNew !== undefined) setFirstNew(undefined);
  }, [firstNew]);
  if (!items?.length) return null;

  const shown = items.slice(0, pages * pageSize);
  const hiddenCount = items.length - shown.length;
  return (
    <>
      {shown.map((item, index) => children(item, index, index === firstNew))}
      {hiddenCount > 0 && (
        <More>
          <Button.Secondary
            text={{ ...showMoreMessage, values: { count: Math.min(hiddenCount, pageSize) } }}
            onClick={() => {
              setPages(pages + 1);
              setFirstNew(shown.length);
            }}
          />
        </More>
      )}
    </>
  );
}
