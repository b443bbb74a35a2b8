import { styled } from '@mui/material/styles';

/** Always on the page, so that screen readers notice its text. */
export const StepError = styled('p')(({ theme }) => ({
  margin: 0,
  color: theme['error-warning-text-colour'],
  '&:not(:empty)': {
    marginBlock: theme.spacing(2),
    paddingInlineStart: theme.spacing(1),
    borderInlineStart: `3px solid ${theme.palette.error.main}`,
  },
}));
