import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

const Stack = styled('span')({
  display: 'inline-grid',
  placeItems: 'center',
  width: '1.25em',
  verticalAlign: '-0.125em',
  '& > *': { gridArea: '1 / 1' },
  // In one colour, the icons would hide one another. The selector outranks the icon's own styles.
  '& > svg': { forcedColorAdjust: 'none' },
});

/** Renders its icons on top of one another. */
export const IconLayers = ({
  className = '',
  children,
}: {
  className?: string;
  children: ReactNode;
}) => <Stack className={`layers ${className}`.trim()}>{children}</Stack>;
