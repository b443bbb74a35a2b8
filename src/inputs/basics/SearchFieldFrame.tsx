/*
 * Lays a search icon over the start of a text field and, while there is text, a clear button over
 * its end. The text itself stays with the caller, who passes `isEmpty` and empties the field in
 * `onClear`.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { appCommonMessages, glyphs, InheritColourIcon } from '@/ui';
import { IconLabelButton } from './IconLabelButton';

/**
 * The selectors match direct children only: an input wrapped in another element would lose the
 * padding that makes room for the icon and the button.
 */
const Frame = styled('div')({
  position: 'relative',
  '& > input': { paddingInline: 40 },
  '& > svg': { position: 'absolute', insetInlineStart: 12, top: 'calc(50% - 0.5em)' },
  '& > button': { position: 'absolute', insetInlineEnd: 0, top: 0 },
});

type Props = { children: ReactNode; isEmpty: boolean; onClear: () => void };

/** Adds a search icon and a clear button to a text field. */
export function SearchFieldFrame({ children, isEmpty, onClear }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Frame>
      <InheritColourIcon icon={glyphs.search} />
      {children}
      {!isEmpty && (
        <IconLabelButton
          icon={glyphs.times}
          aria-label={formatMessage(appCommonMessages.clear)}
          onClick={onClear}
        />
      )}
    </Frame>
  );
}
