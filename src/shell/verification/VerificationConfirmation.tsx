import { styled } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { tokenApi } from '@/core/endpoints';
import { parseQuery } from '@/core/query';
import { fetchJson, serviceUrl } from '@/core/requests';
import type { ScreenProps } from '@/core/routing';
import { BackButton, BsStyleButton, glyphs, InheritColourIcon, SectionTitle, TopBar } from '@/ui';
import { appLogger } from '@/vocabulary';
import { makerLogo } from '../branding';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { continueTarget } from './continueTarget';
import { verificationConfirmationMessages as messages } from './verificationConfirmationMessages';

const Column = styled(CenteredContainer)(({ theme }) => ({
  alignItems: 'center',
  paddingTop: theme.spacing(4),
  overflowWrap: 'anywhere',
  '& > svg': {
    marginTop: theme.spacing(4),
    color: theme['icon-default-success-green-colour'],
  },
})) as typeof CenteredContainer;

type Verified = { email?: string; isRefused?: boolean };
type Refusal = { data?: { error?: { message?: string } } } | null;

/** The landing page of the link in the verification e-mail, and the end of the poll. */
export function VerificationConfirmation({ location: { search }, history }: ScreenProps) {
  const { formatMessage } = useIntl();
  const { token, emailUpdated } = parseQuery(search);
  const { email, isRefused } = useVerifiedEmail(token);

  return (
    <Screen title={messages.emailVerified}>
      <TopBar>
        <BackButton />
      </TopBar>
      <Column component="main" textcenter hcenter>
        <img src={makerLogo} alt={formatMessage(messages.logo)} height={50} />
        <InheritColourIcon icon={glyphs.checkCircle} size="4x" />
        <SectionTitle title={messages.emailVerified} TitleWrapper="h1">
          <FormattedMessage {...messages.thankYou} />
          <br />
          {email && <strong>{email}</strong>}
        </SectionTitle>
        <BsStyleButton
          bsStyle="primary"
          size="large"
          onClick={() => history.replace(isRefused ? '/' : continueTarget(search, email))}
        >
          <FormattedMessage
            {...(emailUpdated === 'true' ? messages.loginToContinue : messages.continue)}
          />
        </BsStyleButton>
      </Column>
    </Screen>
  );
}

export default VerificationConfirmation;

function useVerifiedEmail(token: string | null | undefined): Verified {
  const [verified, setVerified] = useState<Verified>({});

  useEffect(() => {
    function hold(reply: unknown): void {
      const email = typeof reply === 'string' ? reply : undefined;
      sessionStorage.setItem('loginEmailHint', email ?? '');
      setVerified({ email, isRefused: isRefusal(reply) });
    }

    if (!token) {
      const stored = sessionStorage.getItem('userEmail');
      if (stored !== null) hold(stored);
      return;
    }
    // Without the id token: the link may be opened where somebody else is signed in.
    fetchJson(serviceUrl('apiPilot', tokenApi.fetchLatestEmail(token).endpoint), {}).then(
      ({ data }) => hold(data),
      (error) =>
        isRefusal(error) ? hold(error) : appLogger.error(error, 'Unable to get verified email'),
    );
  }, [token]);

  return verified;
}

const isRefusal = (reply: unknown) => Boolean((reply as Refusal)?.data?.error?.message);
