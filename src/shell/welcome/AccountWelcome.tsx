import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { Link } from 'react-router';
import { parseQuery, stringifyQuery } from '../../core/query';
import { useRouter } from '../../core/routing';
import { appCommonMessages, Button, Heading1, Heading2, PageTitle, TopBar } from '../../ui';
import { getPageTitle, HeaderBarLogo } from '../branding';
import { CenteredContainer } from '../widgets';
import illustration from './pictures/together.svg';
import { welcomeMessages } from './welcomeMessages';

const Illustration = styled('img')({ width: '35%', minWidth: 240 });

/** Leads to an account, which the maker's edition is about. */
export function AccountWelcome() {
  const intl = useIntl();
  const { location } = useRouter();
  const query = parseQuery(location.search);
  const loginPath = (type: string) => `/login?${stringifyQuery({ ...query, type })}`;

  return (
    <>
      <PageTitle title={getPageTitle(intl, welcomeMessages.welcome)} />
      <TopBar>
        <HeaderBarLogo />
      </TopBar>
      <CenteredContainer component="main" textcenter vcenter>
        <Illustration src={illustration} alt="" />
        <Heading1 text={welcomeMessages.welcomeTitle} />
        <Heading2 text={welcomeMessages.welcomeDescription} />
        <Button.Primary
          text={appCommonMessages.continue}
          to={loginPath(query.type || 'signupOmv')}
        />
        <p>
          <FormattedMessage {...appCommonMessages.loginHaveAccount} />{' '}
          <Link to={loginPath('login')}>
            <FormattedMessage {...appCommonMessages.login} />
          </Link>
        </p>
      </CenteredContainer>
    </>
  );
}
