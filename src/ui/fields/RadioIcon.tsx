/*
 * Draws a radio circle in the current text colour, sized in em so that it grows with the font.
 */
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

/**
 * Without content, two 0.25em borders make a dot 0.5em wide, inside the 0.75em that the ring
 * leaves free.
 */
const Dot = styled('span')({
  // Drawn by its border, because high-contrast modes remove backgrounds.
  border: '0.25em solid currentColor',
  borderRadius: '50%',
});

export const RadioIcon = ({ checked }: { checked?: boolean }) => (
  <Ring aria-hidden>{checked && <Dot />}</Ring>
);
