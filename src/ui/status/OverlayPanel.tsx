import Container from '@mui/material/Container';
import { alpha, styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

/** Class name with which a parent can lay out the overlay inline instead of over the content. */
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
  // Centres the column with margins. With `align-items` the top of a tall column would be cut off.
  margin: 'auto',
  paddingBlock: theme.spacing(2),
}));

type Props = { local?: boolean; children?: ReactNode; 'data-qa-id'?: string };

/** A translucent white overlay with a centred column. */
export const OverlayPanel = ({ local, ...column }: Props) => (
  <Cover className={coverClass} $local={local}>
    <Column maxWidth="sm" {...column} />
  </Cover>
);
