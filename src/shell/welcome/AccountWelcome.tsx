/*
 * Renders a welcome screen with two ways to `/login`: a button that continues, by default, to the
 * sign-up, and a link for people who already have an account. Both targets carry over the query of
 * the current URL, so parameters that came with the user reach the login page, and they differ
 * only in `type`.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { Link } from 'react-router';
import { parseQuery, stringifyQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { appCommonMessages, Button, Heading1, MessageTypography, PageTitle, TopBar } from '@/ui';
import { getPageTitle, HeaderBarLogo } from '../branding';
import { CenteredContainer } from '../widgets';
import illustration from './pictures/together.svg';
import { welcomeMessages } from './welcomeMessages';

const Page = styled('div')({ display: 'flex', flexDirection: 'column', minHeight: '100vh' });

/**
 * The 35% applies down to a container of about 686 pixels; below that the minimum of 240 pixels
 * takes over.
 */
const Illustration = styled('img')({
  display: 'block',
  width: '35%',
  minWidth: 240,
  margin: '0 auto',
});

const Continue = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  margin: theme.spacing(3, 0, 1),
}));

/** The welcome screen of the maker's edition, which leads to the sign-up or the sign-in. */
export function AccountWelcome() {
  const intl = useIntl();
  const { location } = useRouter();
  const query = parseQuery(location.search);
  // `type` comes after the spread, so it replaces one already in the query. From `?type=a&x=1` the
  // login link keeps `x=1` but gets `type=login`, while the button keeps `type=a`.
  const loginPath = (type: string) => `/login?${stringifyQuery({ ...query, type })}`;

  return (
    <Page>
      <PageTitle title={getPageTitle(intl, welcomeMessages.welcome)} />
      <TopBar>
        <HeaderBarLogo />
      </TopBar>
      <CenteredContainer component="main" textcenter hcenter vcenter>
        <Illustration src={illustration} alt="" />
        <Heading1 text={welcomeMessages.welcomeTitle} />
        <MessageTypography variant="subtitle1" component="h2">
          {welcomeMessages.welcomeDescription}
        </MessageTypography>
        <Continue>
          <Button.Primary
            text={appCommonMessages.continue}
            to={loginPath(query.type || 'signupOmv')}
          />
        </Continue>
        <p>
          <FormattedMessage {...appCommonMessages.loginHaveAccount} />{' '}
          <Link to={loginPath('login')}>
            <FormattedMessage {...appCommonMessages.login} />
          </Link>
        </p>
      </CenteredContainer>
    </Page>
  );
}
