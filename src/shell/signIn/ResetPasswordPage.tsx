/*
 * Guides the user through a password reset, with the step chosen from the URL's query and one
 * local flag. The query is read once per render into an object that the page and `View` share.
 * After the first render, a user who is already signed in gets a toast and is sent to the start
 * page, unless the query reports a failure. Everyone else sees the way back to the mobile app, the
 * outcome, the confirmation or the form.
 */
import { useSnackbar } from 'notistack';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { Link } from 'react-router';
import { mergeQuery, parseQuery, stringifyQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { SignInMode, selectIsAuthenticated } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { replace, useAppStore } from '@/core/store';
import { BackButton, SectionTitle, TopBar } from '@/ui';
import { Screen } from '../frame';
import { CenteredContainer } from '../widgets';
import { LinkedText } from './LinkedText';
import { LogoBanner } from './LogoBanner';
import { loginMessages } from './loginMessages';
import { ResetPasswordForm } from './ResetPasswordForm';
import { resetPasswordMessages as messages } from './resetPasswordMessages';

type Query = ReturnType<typeof readResetQuery>;

/**
 * Turns the raw query into what the page needs. `success=true` gives the `succeeded` message,
 * another non-empty value such as `success=false` gives `failed`, and without `success` the
 * outcome is undefined, which means that the reset is still to be requested. The login link keeps
 * the other parameters but sets `type` to the login mode.
 */
function readResetQuery(search: string) {
  const { type, success, email, token } = parseQuery(search);
  return {
    isMobile: type === SignInMode.mobile,
    outcome: success ? messages[success === 'true' ? 'succeeded' : 'failed'] : undefined,
    email: email || undefined,
    hasInvitation: Boolean(token),
    loginUrl: `/login?${mergeQuery({ type: SignInMode.login }, search)}`,
  };
}

export function ResetPasswordPage() {
  const { formatMessage } = useIntl();
  const { enqueueSnackbar } = useSnackbar();
  const { dispatch, getState } = useAppStore();
  const query = readResetQuery(useRouter().location.search);

  const leaveIfSignedIn = useEffectEvent(() => {
    // A failed outcome must stay readable, so even a signed-in user is not moved away from it.
    if (!selectIsAuthenticated()(getState()) || query.outcome === messages.failed) return;
    enqueueSnackbar(formatMessage(messages.successToast), { variant: 'success' });
    dispatch(replace('/'));
  });
  // The empty list limits the check to the mount. The effect event still reads the current query
  // and store without being a dependency.
  useEffect(() => leaveIfSignedIn(), []);

  return (
    <Screen documentTitle={formatMessage(messages.documentTitle)}>
      <TopBar>
        <BackButton />
      </TopBar>
      <CenteredContainer component="main" maxWidth="sm" textcenter hcenter>
        <LogoBanner />
        <View query={query} />
      </CenteredContainer>
    </Screen>
  );
}

export default ResetPasswordPage;

/**
 * The order of the checks matters: a mobile user is sent back to the app whatever the outcome, and
 * an outcome in the URL wins over the local `submitted` flag.
 */
function View({ query }: { query: Query }) {
  const { isMobile, outcome, email, loginUrl } = query;
  const [submitted, setSubmitted] = useState(false);

  if (isMobile) {
    const appUrl = runtimeConfig.settings.BRANCHIO_URL ?? '';
    // The address is added only if it is known, so the app's link never ends in an empty `email`
    // parameter.
    return (
      <Title text={outcome ?? messages.returnToApp}>
        <a href={email ? `${appUrl}?${stringifyQuery({ email })}` : appUrl}>
          <FormattedMessage {...messages.launchApp} />
        </a>
      </Title>
    );
  }
  if (outcome) {
    // This link carries nothing but the e-mail, unlike `loginUrl`, so `success` and `token` do not
    // travel on to the login page.
    return (
      <Title text={outcome}>
        <LoginLine text={messages.loginToContinue} to={`/login?${stringifyQuery({ email })}`} />
      </Title>
    );
  }
  if (submitted) {
    // With a `token` in the query the user still has an invitation to use after the reset, so
    // numbered steps replace the single line.
    return (
      <Title text={messages.resetPasswordTitle}>
        <div role="alert">
          {query.hasInvitation ? <NextSteps /> : <Line text={messages.sent} />}
        </div>
        <LoginLine text={messages.returnToLogin} to={loginUrl} />
      </Title>
    );
  }
  return (
    <Title text={messages.resetPasswordTitle}>
      <Line text={messages.resetPasswordDescription} />
      <ResetPasswordForm email={email} onSent={() => setSubmitted(true)} />
      <p>
        <FormattedMessage {...messages.rememberAccount} />{' '}
        <Link to={loginUrl}>
          <FormattedMessage {...loginMessages.login} />
        </Link>
      </p>
    </Title>
  );
}

const Title = ({ text, children }: { text: MessageDescriptor; children: ReactNode }) => (
  <SectionTitle title={text} TitleWrapper="h1">
    {children}
  </SectionTitle>
);

const Line = ({ text }: { text: MessageDescriptor }) => <FormattedMessage {...text} tagName="p" />;

const LoginLine = ({ text, to }: { text: MessageDescriptor; to: string }) => (
  <p>
    <LinkedText text={text} to={to} />
  </p>
);

const NextSteps = () => (
  <>
    <FormattedMessage {...messages.nextSteps} tagName="h2" />
    <ol style={{ textAlign: 'start' }}>
      <FormattedMessage {...messages.sent} tagName="li" />
      <FormattedMessage {...messages.followInstructions} tagName="li" />
      <FormattedMessage {...messages.useInvitation} tagName="li" />
    </ol>
  </>
);
