import { styled, type Theme } from '@mui/material/styles';
import { unstable_memoTheme as memoTheme } from '@mui/material/utils';

// Native form elements whose styles are computed once for each theme. With richer components a page
// of several hundred questions opens too slowly.

export const nativeFieldLook = memoTheme(({ theme }: { theme: Theme }) => ({
  boxSizing: 'border-box' as const,
  width: '100%',
  minWidth: 0,
  minHeight: 44,
  padding: 10,
  border: `1px solid ${theme['button-boolean-border-colour']}`,
  borderRadius: 4,
  backgroundColor: theme.palette.background.paper,
  color: theme.palette.text.primary,
  fontFamily: 'inherit',
  // Phones zoom in when a field with a smaller font gets the focus.
  fontSize: '1rem',
  '&:focus': { outline: `2px solid ${theme['button-boolean-focus']}` },
  '&:disabled': {
    backgroundColor: theme['dropdown-disabled-background-colour'],
    cursor: 'not-allowed',
    opacity: 1,
  },
  '&::placeholder': { color: theme.palette.text.secondary, opacity: 1 },
}));

export const NativeField = styled('input')(nativeFieldLook);

export const NativeTextArea = styled('textarea')(nativeFieldLook, {
  display: 'block',
  resize: 'vertical',
});

export const NativeSelectField = styled('select')(nativeFieldLook, {
  appearance: 'none',
  paddingInlineEnd: 36,
  textOverflow: 'ellipsis',
  cursor: 'pointer',
});
