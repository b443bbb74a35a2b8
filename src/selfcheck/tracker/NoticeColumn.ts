import { styled } from '@mui/material/styles';
import { Container } from '@/ui';

/** The centred column of a screen that has an icon, a few words and no header. */
export const NoticeColumn = styled(Container.Basic)(({ theme }) => ({
  marginTop: theme.spacing(8),
  textAlign: 'center',
}));
