import Box, { type BoxProps } from '@mui/material/Box';
import { styled } from '@mui/material/styles';
import { Children } from 'react';
import { largeTextOnPhone } from '../theme/largeTextOnPhone';
import { transientProps } from '../theme/transientProps';

const Row = styled(
  Box,
  transientProps,
)<{ $isPair: boolean }>(({ theme, $isPair }) => ({
  display: 'flex',
  flexWrap: $isPair ? 'nowrap' : 'wrap',
  gap: '0.75em',
  [theme.breakpoints.down('sm')]: {
    '&& > *': { justifyContent: 'center', ...($isPair ? { flex: '1 1 0' } : { width: '100%' }) },
  },
  // Stacks a pair whose words don't fit side by side.
  [largeTextOnPhone]: { flexWrap: 'wrap', '&& > *': { minWidth: 'auto', maxWidth: '100%' } },
}));

type Props = BoxProps & { justifyContent?: string };

/** On a phone, two buttons share a row, and three or more are stacked. */
export function ButtonGroup({ justifyContent = 'center', style, ...box }: Props) {
  const isPair = Children.toArray(box.children).length === 2;
  return <Row {...box} $isPair={isPair} style={{ justifyContent, ...style }} />;
}
