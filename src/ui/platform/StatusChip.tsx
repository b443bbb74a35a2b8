/*
 * Styles a small uppercase label whose colours follow its `status` text. The colours are looked up
 * in the theme on each styling pass and spread last over the fixed look. A status that isn't in
 * the map adds nothing, so the chip keeps the surrounding colours.
 */
import { type CSSObject, styled, type Theme } from '@mui/material/styles';

type Tone = 'red' | 'yellow' | 'green' | 'grey' | 'purple' | 'light-yellow';

function coloursOf(theme: Theme, status: string): CSSObject | undefined {
  const tone = (name: Tone) => ({
    color: theme[`status-${name}-text-colour`],
    backgroundColor: theme[`status-${name}-background-colour`],
  });
  // Kept in a variable because `error` uses the same pair as `pending`, with text and background
  // swapped.
  const red = tone('red');
  const byStatus: Partial<Record<string, CSSObject>> = {
    pending: red,
    active: tone('yellow'),
    success: tone('green'),
    disabled: tone('grey'),
    archived: tone('purple'),
    warning: tone('light-yellow'),
    error: { color: red.backgroundColor, backgroundColor: red.color },
    'early-maternity': {
      color: theme['default-general-text-colour'],
      border: `1px solid ${theme['default-border-colour']}`,
    },
  };
  return byStatus[status];
}

export const StatusChip = styled('span', { shouldForwardProp: (name) => name !== 'status' })<{
  status: string;
}>(({ theme, status }) => ({
  display: 'inline-block',
  padding: theme.spacing(0.5, 1),
  borderRadius: 5,
  overflow: 'hidden',
  fontFamily: theme.typography.fontFamily,
  fontSize: 13.5,
  letterSpacing: 1.25,
  textAlign: 'center',
  textTransform: 'uppercase',
  ...coloursOf(theme, status),
}));
