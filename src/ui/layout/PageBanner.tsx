import { styled } from '@mui/material/styles';
import { kitTextClass } from '../text/kitTextClass';
import { tints } from '../theme/tints';

/** Coloured banner at the top of a screen, for its title. */
export const PageBanner = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
  boxSizing: 'border-box',
  width: '100%',
  maxWidth: '710px',
  minHeight: '100px',
  margin: '0 auto',
  // At the sides in px, because large text needs the room.
  padding: '0 30px 1rem',
  overflow: 'hidden',
  borderBottomRightRadius: '100px',
  backgroundColor: tints.banner,
  [`& .${kitTextClass}`]: { color: theme.palette.primary.main },
}));
