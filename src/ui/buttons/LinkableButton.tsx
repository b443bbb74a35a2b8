/*
 * Renders an MUI button that takes a text or a message as its label and turns into a link when
 * `to` is set.
 */
import Button, { type ButtonProps } from '@mui/material/Button';
import { styled } from '@mui/material/styles';
import { linkProps } from '../platform/linkProps';
import { MessageOrText } from '../text/MessageOrText';
import type { TextOrMessage } from '../text/message';
import { transientProps } from '../theme/transientProps';

/**
 * `justifyContent` moves the label as a whole, and `textAlign` aligns the lines of a label that
 * wraps.
 */
const Root = styled(
  Button,
  transientProps,
)<{ $textLeft?: boolean }>(
  ({ $textLeft }) => $textLeft && { justifyContent: 'flex-start', textAlign: 'start' },
);

type Props = Omit<ButtonProps, 'children'> & {
  children?: TextOrMessage;
  /** Aligns the label to the start. */
  textLeft?: boolean;
  /** Renders a link to this target, even when `component` is set. */
  to?: string;
};

export function LinkableButton({ children, textLeft, to, ...button }: Props) {
  // The link props must come after the caller's props; in the reverse order a `component` from the
  // caller would win.
  return (
    <Root {...button} {...linkProps(to)} $textLeft={textLeft}>
      <MessageOrText>{children}</MessageOrText>
    </Root>
  );
}
