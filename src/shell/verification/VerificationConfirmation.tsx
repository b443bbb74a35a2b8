/*
 * Shows the confirmation screen and finds out which address was verified. With a `token` in the
 * query the address is requested from the server; without one it comes from `sessionStorage`,
 * where `useEmailVerification` puts it before navigating here. Either way it is also stored as the
 * hint for the login and added to the URL that the button opens. A refusal from the server changes
 * the button's target to the start page.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { tokenApi } from '@/core/endpoints';
import { parseQuery } from '@/core/query';
import { fetchJson, serviceUrl } from '@/core/requests';
import type { ScreenProps } from '@/core/routing';
import { BackButton, BsStyleButton, glyphs, InheritColourIcon, SectionTitle, TopBar } from '@/ui';
import { appLogger } from '@/vocabulary';
import { LogoPicture, makerLogo } from '../branding';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { continueTarget } from './continueTarget';
import { verificationConfirmationMessages as messages } from './verificationConfirmationMessages';

/**
 * The cast restores the type of `CenteredContainer`, because `styled` loses the typing of the
 * `component` prop that is used below.
 */
const Column = styled(CenteredContainer)(({ theme }) => ({
  alignItems: 'center',
  paddingTop: theme.spacing(4),
  overflowWrap: 'anywhere',
  '& > svg': {
    marginTop: theme.spacing(4),
    color: theme['icon-default-success-green-colour'],
  },
})) as typeof CenteredContainer;

/**
 * Both fields are absent until a reply arrives, and they stay so if the request fails without a
 * refusal.
 */
type Verified = { email?: string; isRefused?: boolean };
type Refusal = { data?: { error?: { message?: string } } } | null;

/**
 * Confirms that an e-mail address is verified. The link in the verification e-mail opens this
 * screen, and so does `useEmailVerification` when its polling succeeds.
 */
export function VerificationConfirmation({ location: { search }, history }: ScreenProps) {
  // Navigation from the button uses `replace`, so going back does not lead to this confirmation
  // again. `emailUpdated` changes only the label of the button, not its target.
  const { formatMessage } = useIntl();
  const { token, emailUpdated } = parseQuery(search);
  const { email, isRefused } = useVerifiedEmail(token);

  return (
    <Screen title={messages.emailVerified}>
      <TopBar>
        <BackButton />
      </TopBar>
      <Column component="main" textcenter hcenter>
        <LogoPicture src={makerLogo} alt={formatMessage(messages.logo)} height={50} />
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
    // Accepts a string as the address and treats anything else as no address. In that case the
    // hint becomes empty, which overwrites one left by an earlier user.
    function hold(reply: unknown): void {
      const email = typeof reply === 'string' ? reply : undefined;
      sessionStorage.setItem('loginEmailHint', email ?? '');
      setVerified({ email, isRefused: isRefusal(reply) });
    }

    if (!token) {
      const stored = sessionStorage.getItem('userEmail');
      // A missing entry leaves the existing login hint untouched, whereas an empty string would
      // pass this check.
      if (stored !== null) hold(stored);
      return;
    }
    // Sent without the id token, because another user may be signed in where the link is opened.
    fetchJson(serviceUrl('apiPilot', tokenApi.fetchLatestEmail(token).endpoint), {}).then(
      ({ data }) => hold(data),
      (error) =>
        isRefusal(error) ? hold(error) : appLogger.error(error, 'Unable to get verified email'),
    );
  }, [token]);

  return verified;
}

/**
 * Works on a resolved body as well as on a thrown error, since both may carry
 * `data.error.message`. Null, a plain string and an empty message all give false.
 */
const isRefusal = (reply: unknown) => Boolean((reply as Refusal)?.data?.error?.message);
