/*
 * Tells the user that the session has ended and offers the way back in. The `redirect` of the
 * query goes through `safeDecode` and `safeAppPath` before a link uses it, and is then handed to
 * the login page. If the query has `optional`, a second button leads to the same path without a
 * login.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { parseQuery, stringifyQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { safeAppPath, safeDecode } from '@/core/safety';
import { BsStyleButton, SectionTitle } from '@/ui';
import { PageHeaderBar } from '../appBar';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { loginMessages } from './loginMessages';
import picture from './pictures/account.svg';
import { sessionExpiredMessages as messages } from './sessionExpiredMessages';

const Illustration = styled('img')({ alignSelf: 'center', width: 300, maxWidth: '100%' });

const WideButton = styled(BsStyleButton)(({ theme }) => ({
  alignSelf: 'center',
  width: '20em',
  maxWidth: '100%',
  minHeight: 44,
  marginBottom: theme.spacing(2),
  textTransform: 'none',
}));

export function SessionExpiredScreen() {
  const query = parseQuery(useRouter().location.search);
  // Decoding comes first so that the path check sees the text that the links will use: `%2Fplan`
  // is checked as `/plan`.
  const redirect = query.redirect ? safeAppPath(safeDecode(query.redirect)) : undefined;
  // The fallback is kept apart from `redirect`: the header bar and the second button need a real
  // target, whereas the login link should get no `redirect` value if there is none, instead of
  // `/`.
  const returnPath = redirect ?? '/';
  return (
    <Screen title={messages.expiredTitle}>
      <PageHeaderBar message={messages.expiredTitle} trelVo={returnPath} />
      <CenteredContainer component="main" textcenter hcenter>
        <Illustration src={picture} alt="" />
        <SectionTitle title={messages.expiredTitle}>
          <FormattedMessage {...messages.expiredReason} tagName="p" />
          <FormattedMessage {...messages.expiredAction} tagName="p" />
        </SectionTitle>
        <WideButton bsStyle="primary" to={`/login?${stringifyQuery({ redirect })}`}>
          <FormattedMessage {...loginMessages.login} />
        </WideButton>
        {query.optional && (
          <WideButton to={returnPath}>
            <FormattedMessage {...messages.continue} />
          </WideButton>
        )}
      </CenteredContainer>
    </Screen>
  );
}

export default SessionExpiredScreen;
