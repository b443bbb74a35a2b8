import { styled } from '@mui/material/styles';
import { type ReactNode, useState } from 'react';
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
  /** `focusIndex` is the index of the item to focus: the first item of the page added last. */
  children: (item: Item, index: number, focusIndex: number) => ReactNode;
};

/** Shows the first page of a long list, and one more page after each press of the button. */
export function LimitedList<Item>(props: Props<Item>) {
  const { items, pageSize = 10, showMoreMessage = limitedListMessages.loadMore, children } = props;
  const [pages, setPages] = useState(1);
  if (!items?.length) return null;

  const shown = items.slice(0, pages * pageSize);
  const hiddenCount = items.length - shown.length;
  const focusIndex = (Math.ceil(shown.length / pageSize) - 1) * pageSize;
  return (
    <>
      {shown.map((item, index) => children(item, index, focusIndex))}
      {hiddenCount > 0 && (
        <More>
          <Button.Secondary
            text={{ ...showMoreMessage, values: { count: Math.min(hiddenCount, pageSize) } }}
            onClick={() => setPages(pages + 1)}
          />
        </More>
      )}
    </>
  );
}
