/*
 * Caps the children's width at MUI's `sm` breakpoint, without side gutters.
 */
import Container from '@mui/material/Container';
import type { ReactNode } from 'react';

export const NarrowContainer = ({ children }: { children?: ReactNode }) => (
  <Container maxWidth="sm" disableGutters>
    {children}
  </Container>
);
