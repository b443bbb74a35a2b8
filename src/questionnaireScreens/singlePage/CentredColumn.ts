import { styled } from '@mui/material/styles';

/** `$offset` columns out of 12 stay empty on each side where there is room. */
export const CentredColumn = styled('div')<{ $offset: number }>(({ theme, $offset }) => ({
  padding: theme.spacing(3, 2),
  [theme.breakpoints.up('sm')]: { marginInline: `${($offset / 12) * 100}%` },
}));
