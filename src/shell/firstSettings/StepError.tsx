import { styled } from '@mui/material/styles';

/**
 * Render this element even without an error: screen readers announce a new text only in an element
 * that already exists.
 */
export const StepError = styled('p')(({ theme }) => ({
  margin: 0,
  color: theme['error-warning-text-colour'],
  '&:not(:empty)': {
    marginBlock: theme.spacing(2),
    paddingInlineStart: theme.spacing(1),
    borderInlineStart: `3px solid ${theme.palette.error.main}`,
  },
}));
