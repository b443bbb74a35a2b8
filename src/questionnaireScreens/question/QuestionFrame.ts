import { styled, type Theme } from '@mui/material/styles';
import { unstable_memoTheme as memoTheme } from '@mui/material/utils';

const line = (theme: Theme) => `1px solid ${theme.palette.grey[300]}`;

/**
 * Lays out a question's text and input, in two columns on wide screens. A page can have hundreds of
 * questions, so the styles of all inner elements are in this one memoized style.
 */
export const QuestionFrame = styled('div')(
  memoTheme(({ theme }: { theme: Theme }) => ({
    marginBottom: theme.spacing(3),
    // On paper, an input at the end of a page would be cut off.
    breakInside: 'avoid',

    '& .question-text': { fontSize: '1.125rem', lineHeight: 1.4 },
    // Inline, so that the required label and the help icon continue on the last line of the text.
    '& .question-text, & .question-text > div, & .question-text p:last-of-type': {
      display: 'inline',
    },
    '& .question-text h2': { margin: 0, color: theme.palette.primary.main, fontSize: '1.25rem' },
    '& .requiredLabel, & .question-subtext': {
      color: theme.palette.text.secondary,
      fontSize: '0.875rem',
    },
    '& .requiredLabel::before': { content: '" "' },
    '& .question-subtext p': { margin: theme.spacing(0.5, 0, 0) },
    '& .question-answers': { marginTop: theme.spacing(1) },
    '& .question-label .help-wrapper': { marginInlineStart: 8, verticalAlign: 'middle' },

    '&.compact': { marginBottom: 0 },
    '&.parent': { paddingTop: theme.spacing(3), borderTop: line(theme) },
    '&.unconfirmed': {
      padding: theme.spacing(2),
      border: 0,
      borderRadius: 4,
      backgroundColor: theme['error-warning-background-colour'],
    },

    '&.label-center .question-label': { textAlign: 'center' },
    '&.divider .question-label': { paddingBottom: theme.spacing(2), borderBottom: line(theme) },
    '&.top-margin': { marginTop: 40 },
    '&.logo-image img': { maxHeight: 35 },
    '&.layout-card': { padding: theme.spacing(2), border: line(theme), borderRadius: 4 },

    '&.warning .question-label, &.information .question-label': {
      padding: theme.spacing(2),
      borderRadius: 4,
    },
    '&.warning .question-label': {
      display: 'flex',
      gap: '1em',
      backgroundColor: theme['error-warning-background-colour'],
    },
    '&.information .question-label': {
      display: 'block',
      backgroundColor: theme['status-blue-background-colour'],
    },

    [theme.breakpoints.up('sm')]: {
      display: 'grid',
      gap: theme.spacing(1, 3),
      gridTemplateColumns: 'var(--columns)',
      '& > *': { minWidth: 0 },
      '& .question-answers': { marginTop: 0 },
    },
    '@media (min-width: 768px)': { '&.dependent': { marginInlineStart: 50 } },
  })),
);
