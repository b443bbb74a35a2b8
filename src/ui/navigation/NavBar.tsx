/*
 * Lays out the header bar as a grid of three equal columns. Their content sits at the start,
 * centre and end. The grid fills its cells in order, so without `LeftNav`, `CenterNav` would land
 * in the first column.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { HeaderBar } from '../layout/HeaderBar';

const Columns = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'repeat(3, 1fr)',
  width: '100%',
});

const Column = styled('div')({ display: 'flex', alignItems: 'center' });

const Bar = ({ children }: { children?: ReactNode }) => (
  <HeaderBar>
    <Columns>{children}</Columns>
  </HeaderBar>
);

/** The header bar in three columns. Render `LeftNav`, `CenterNav`, `RightNav` in this order. */
export const NavBar = Object.assign(Bar, {
  LeftNav: Column,
  CenterNav: styled(Column)({ justifyContent: 'center' }),
  RightNav: styled(Column)({ justifyContent: 'flex-end' }),
});
