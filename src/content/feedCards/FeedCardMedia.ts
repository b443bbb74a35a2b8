import Avatar from '@mui/material/Avatar';
import { styled } from '@mui/material/styles';

/** The picture of a card. Its children, such as an icon, are shown if there is no picture. */
export const FeedCardMedia = styled(Avatar)(({ theme }) => ({
  width: '2.5em',
  height: '2.5em',
  border: `1px solid ${theme.palette.gray.light}`,
  backgroundColor: theme.palette.gray.lightest,
  color: theme.palette.gray.medium,
  fontSize: 'inherit',
}));
