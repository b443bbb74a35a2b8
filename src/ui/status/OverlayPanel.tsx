import Container from '@mui/material/Container';
import { alpha, styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

/** By it a frame can take the cover into its own flow. */
export const coverClass = 'section-cover';

const Cover = styled('div')<{ $local?: boolean }>(({ theme, $local }) => ({
  position: $local ? 'absolute' : 'fixed',
  top: 0,
  left: 0,
  zIndex: 10_000,
  display: 'flex',
  boxSizing: 'border-box',
  width: '100%',
  // In a small section the panel grows beyond it, rather than being cut off.
  ...($local ? { minHeight: '100%' } : { height: '100%', overflow: 'auto' }),
  backgroundColor: alpha(theme.palette.common.white, 0.85),
}));

const Column = styled(Container)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: theme.spacing(2),
  // Unlike centring by the parent, it never pushes the upper end out of reach.
  margin: 'auto',
  paddingBlock: theme.spacing(2),
}));

type Props = { local?: boolean; children?: ReactNode; 'data-qa-id'?: string };

/** A white veil with a column in its middle. */
export const OverlayPanel = ({ local, ...column }: Props) => (
  <Cover className={coverClass} $local={local}>
    <Column maxWidth="sm" {...column} />
  </Cover>
);
