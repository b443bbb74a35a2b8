import { styled } from '@mui/material/styles';

const Ring = styled('span')({
  display: 'inline-flex',
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'center',
  boxSizing: 'border-box',
  width: '1em',
  height: '1em',
  border: '0.125em solid currentColor',
  borderRadius: '50%',
});

const Dot = styled('span')({
  width: '0.5em',
  height: '0.5em',
  borderRadius: '50%',
  backgroundColor: 'currentColor',
});

export const RadioIcon = ({ checked }: { checked?: boolean }) => (
  <Ring aria-hidden>{checked && <Dot />}</Ring>
);
