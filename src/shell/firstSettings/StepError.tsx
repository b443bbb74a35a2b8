import { styled } from '@mui/material/styles';

/** Render it even without an error, so that screen readers announce a new text. */
export const StepError = styled('p')(({ theme }) => ({
  margin: 0,
  color: theme['error-warning-text-colour'],
  '&:not(:empty)': {
    marginBlock: theme.spacing(2),
    paddingInlineStart: theme.spacing(1),
    borderInlineStart: `3px solid ${theme.palette.error.main}`,
  },
}));
