import { styled } from '@mui/material/styles';

/** Joins a field and its add-ons into one box with a common border. */
export const InputGroup = styled('div')({
  display: 'flex',
  '& > :not(:last-child)': { borderStartEndRadius: 0, borderEndEndRadius: 0 },
  // `&&`, because the rounded corners of some fields are as specific and may come later.
  '&& > * + *': { marginInlineStart: -1, borderStartStartRadius: 0, borderEndStartRadius: 0 },
  // Raise the focused element, whose outline would otherwise be covered by its neighbour.
  '& > :focus': { position: 'relative', zIndex: 1 },
});

export const AddOn = styled('span')(({ theme }) => ({
  display: 'flex',
  flexShrink: 0,
  alignItems: 'center',
  padding: '0 12px',
  border: `1px solid ${theme['button-boolean-border-colour']}`,
  borderRadius: 4,
  backgroundColor: theme['default-general-background-colour'],
  color: theme['default-general-text-colour'],
}));
