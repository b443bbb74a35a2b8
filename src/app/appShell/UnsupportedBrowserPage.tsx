/*
 * Renders a static, full-height page that tells the user in three translated texts that the
 * browser is too old. It reads no store state and has no button, so nothing on it leads on to the
 * app.
 */
import Container from '@mui/material/Container';
import { styled } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { FormattedMessage } from 'react-intl';
import { glyphs, InheritColourIcon } from '@/ui';
import { unsupportedBrowserMessages } from './appShellMessages';

const Column = styled(Container)(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '100vh',
  textAlign: 'center',
  '& > svg': { marginBottom: theme.spacing(3), color: theme.palette.gray.medium },
}));

export function UnsupportedBrowserPage() {
  // `variant` sets the look and `component` the element, so the title is the page's `h1` although
  // it is styled as an `h6`.
  return (
    <Column maxWidth="md">
      <InheritColourIcon icon={glyphs.browser} size="9x" />
      <Typography variant="h6" component="h1" color="textPrimary" gutterBottom>
        <FormattedMessage {...unsupportedBrowserMessages.title} />
      </Typography>
      <Typography variant="subtitle1" component="p" color="textSecondary">
        <FormattedMessage {...unsupportedBrowserMessages.description} />
      </Typography>
      <Typography variant="subtitle1" component="p" color="textSecondary">
        <FormattedMessage {...unsupportedBrowserMessages.thankYou} />
      </Typography>
    </Column>
  );
}
