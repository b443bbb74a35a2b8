import { styled } from '@mui/material/styles';

/** A field and what stands beside it as one box. */
export const InputGroup = styled('div')({
  display: 'flex',
  '& > :not(:last-child)': { borderStartEndRadius: 0, borderEndEndRadius: 0 },
  '& > * + *': { marginInlineStart: -1, borderStartStartRadius: 0, borderEndStartRadius: 0 },
  // Above its neighbour, which would cover the outline.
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
