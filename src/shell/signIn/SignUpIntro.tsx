/*
 * Introduces the sign-up with a decorative picture and a text on a lightly tinted panel.
 */
import { alpha, styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { MarkdownRenderer } from '@/ui';
import { loginMessages } from './loginMessages';
import picture from './pictures/account.svg';

const Panel = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  marginBottom: theme.spacing(3),
  padding: theme.spacing(2, 2, 0),
  borderRadius: theme.shape.borderRadius,
  backgroundColor: alpha(theme.palette.primary.main, 0.06),
  [theme.breakpoints.up('md')]: { paddingInline: 30 },
}));

export function SignUpIntro() {
  // The translation is Markdown, so it is formatted to a string for the renderer instead of being
  // output by a `FormattedMessage`.
  const { formatMessage } = useIntl();
  return (
    <Panel>
      <img src={picture} alt="" width={100} height={70} />
      <MarkdownRenderer source={formatMessage(loginMessages.signupIntro)} />
    </Panel>
  );
}
