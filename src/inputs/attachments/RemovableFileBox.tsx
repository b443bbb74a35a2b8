/*
 * Puts a remove button beside any content, either bare or inside a bordered box.
 * `RemovableFileBox` only adds the frame and leaves the button and its label to
 * `RemovableFileContent`.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { glyphs } from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { attachmentMessages } from './attachmentMessages';

/**
 * The selectors match the direct children, so the content must stay in a `div` next to the button.
 * `minWidth: 0` lets that `div` shrink below the width of its text, without which a long file name
 * would not be cut off with an ellipsis.
 */
const Row = styled('div')({
  display: 'flex',
  alignItems: 'start',
  '& > div': {
    flex: 1,
    alignSelf: 'center',
    minWidth: 0,
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  },
  '& > button': { minWidth: 40, minHeight: 40 },
});

/**
 * The line height matches the button's minimum height, which centres a single line of text beside
 * it.
 */
const Box = styled('div')(({ theme }) => ({
  boxSizing: 'border-box',
  width: '100%',
  maxWidth: 240,
  paddingInlineStart: 15,
  border: `2px solid ${theme['default-border-colour']}`,
  borderRadius: 4,
  backgroundColor: theme['default-general-background-colour'],
  lineHeight: '40px',
}));

type Removable = { onRemove: () => void; disabled?: boolean };

/** `title` is the accessible name of the remove button. */
export function RemovableFileContent(props: Removable & { title?: string; children: ReactNode }) {
  const { formatMessage } = useIntl();
  const { title = formatMessage(attachmentMessages.removeFile), disabled, onRemove } = props;
  return (
    <Row>
      <div>{props.children}</div>
      <IconLabelButton
        icon={glyphs.times}
        title={title}
        aria-label={title}
        disabled={disabled}
        data-qa-id="remove-file-button"
        onClick={onRemove}
      />
    </Row>
  );
}

type Props = Removable & { content: ReactNode; bgColour?: string };

/**
 * The inline style overrides the theme's background, and an undefined `bgColour` leaves that
 * background in place.
 */
export const RemovableFileBox = ({ content, bgColour, ...removable }: Props) => (
  <Box style={{ backgroundColor: bgColour }}>
    <RemovableFileContent {...removable}>{content}</RemovableFileContent>
  </Box>
);
