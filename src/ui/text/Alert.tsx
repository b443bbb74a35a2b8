/*
 * Renders a box with an icon, up to two texts and an optional action in a row. `Alert` hands the
 * severity to `Box`, which derives the text, background and icon colours from a single palette
 * entry.
 */
import { darken, lighten, styled } from '@mui/material/styles';
import type { ComponentPropsWithRef, ReactNode } from 'react';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { focusRing } from '../theme/focusRing';
import { edgeInForcedColours } from '../theme/forcedColours';
import { kitTextClass } from './kitTextClass';
import type { TextOrMessage } from './message';
import { BodyText, SmallText } from './Paragraphs';

/**
 * The keys are also palette names, so a new severity needs a palette colour of the same name.
 */
const severityGlyphs = {
  error: glyphs.exclamationCircleSolid,
  warning: glyphs.exclamationTriangle,
  success: glyphs.checkCircle,
  info: glyphs.infoCircleSolid,
};

type Severity = keyof typeof severityGlyphs;

/**
 * For a red channel of 216, `darken` by 0.6 gives about 86 for the text, and `lighten` by 0.9
 * about 251 for the background.
 */
const Box = styled('div')<{ $severity: Severity }>(({ theme, $severity }) => {
  const { main } = theme.palette[$severity];
  return {
    display: 'flex',
    // In px, because large text needs the room.
    gap: 16,
    padding: 16,
    borderRadius: '4px',
    ...edgeInForcedColours,
    '&:focus-visible': focusRing(theme),
    color: darken(main, 0.6),
    backgroundColor: lighten(main, 0.9),
    '& > svg': { color: main },
    // Lets the column of texts become narrower than its longest word.
    '& > div': { minWidth: 0, overflowWrap: 'anywhere' },
    [`& .${kitTextClass}`]: { margin: 0, color: 'inherit' },
    [`& .${kitTextClass} + .${kitTextClass}`]: { marginTop: '0.5rem' },
  };
});

/**
 * The `title` attribute of a div accepts only a string, so it is left out to make room for a
 * message or node.
 */
type Props = Omit<ComponentPropsWithRef<'div'>, 'title'> & {
  severity: Severity;
  title?: TextOrMessage;
  message?: TextOrMessage;
  /** A button after the texts. */
  action?: ReactNode;
};

export function Alert({ severity, title, message, action, ...box }: Props) {
  // `role` stands before the spread, so a caller can replace it. `$severity` stands after it.
  return (
    <Box role="alert" {...box} $severity={severity}>
      <InheritColourIcon icon={severityGlyphs[severity]} size="lg" />
      <div>
        {title && <BodyText text={title} />}
        {message && <SmallText text={message} />}
      </div>
      {action}
    </Box>
  );
}
