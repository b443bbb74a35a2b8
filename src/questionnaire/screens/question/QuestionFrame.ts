import { styled } from '@mui/material/styles';

/** Text and input in two columns where there is room; classes of `QuestionView` change the rest. */
export const QuestionFrame = styled('div')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1, 3),
  marginBottom: theme.spacing(3),
  '& > *': { minWidth: 0 },
  '&.compact': { marginBottom: 0 },
  '&.parent': {
    paddingTop: theme.spacing(3),
    borderTop: `1px solid ${theme.palette.grey[300]}`,
  },
  '&.unconfirmed': { backgroundColor: theme['error-warning-background-colour'] },

  '&.label-center .question-label': { textAlign: 'center' },
  '&.divider .question-label': {
    paddingBottom: theme.spacing(2),
    borderBottom: `1px solid ${theme.palette.grey[300]}`,
  },
  '&.top-margin': { marginTop: 40 },
  '&.logo-image img': { maxHeight: 35 },
  '&.layout-card': {
    padding: theme.spacing(2),
    border: `1px solid ${theme.palette.grey[300]}`,
    borderRadius: 4,
  },
  '&.information .question-label, &.warning .question-label': {
    display: 'flex',
    alignItems: 'start',
    gap: '1em',
    padding: theme.spacing(2),
    borderRadius: 4,
  },
  '&.information .question-label': { backgroundColor: theme['status-blue-background-colour'] },
  '&.warning .question-label': { backgroundColor: theme['error-warning-background-colour'] },

  [theme.breakpoints.up('sm')]: { gridTemplateColumns: 'var(--columns)' },
  '@media (min-width: 768px)': { '&.dependent': { marginInlineStart: 50 } },
}));
