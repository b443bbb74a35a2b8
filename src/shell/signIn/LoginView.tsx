/*
 * Lays out the screen for users who already have an account. `Header` explains why they ended up
 * here if the query tells, and below it comes either the Google button alone or the sign-in
 * options around the e-mail form. The components hold no state of their own: flags of the query
 * pick the content, while handlers, errors and the address to prefill come from `actions`.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { Link } from 'react-router';
import { Alert, glyphs, KitText, PageTitle, SectionTitle } from '@/ui';
import { LinkedText } from './LinkedText';
import { LoginForm } from './LoginForm';
import { loginMessages } from './loginMessages';
import { loginPageMessages as messages } from './loginPageMessages';
import { loginModel } from './loginSlice';
import { GoogleOption, SignInOptions, type ViewProps } from './SignInOptions';

const Centered = styled('div')({ display: 'grid', justifyItems: 'center', textAlign: 'center' });

/**
 * `questions` names no confirmation, so `LoginForm` asks for the current password and applies no
 * matching rule.
 */
export function LoginView({ query, actions }: ViewProps) {
  return (
    <>
      <PageTitle title={loginMessages.login} />
      <Header query={query} actions={actions} />
      {query.socialOnly ? (
        <GoogleOnly query={query} actions={actions} />
      ) : (
        <SignInOptions
          query={query}
          actions={actions}
          googleText={messages.loginWithGoogle}
          ssoText={messages.loginWithSSO}
        >
          <LoginForm
            model={loginModel}
            questions={{ email: true, password: true }}
            buttonText={loginMessages.login}
            help={
              <Link to={query.resetPasswordUrl}>
                <FormattedMessage {...messages.forgotPassword} />
              </Link>
            }
            submission={actions.emailForm}
            returnFailure={actions.returnFailure}
            loginEmail={actions.loginEmail}
            onSubmit={actions.handleSubmit}
          />
          <p>
            <FormattedMessage {...messages.noAccount} />{' '}
            <Link to={query.signUpUrl}>
              <FormattedMessage {...messages.signUp} />
            </Link>
          </p>
        </SignInOptions>
      )}
    </>
  );
}

function Header({ query: { inviteUsed, emailUsed }, actions }: ViewProps) {
  // Checked first, so the used invitation hides the notice about a used e-mail address if both
  // flags are set.
  if (inviteUsed) {
    const advice = [messages.inviteUsed, messages.inviteUsedLogin, messages.inviteUsedHelp];
    return (
      <SectionTitle title={messages.inviteUsedTitle} faIcon={glyphs.exclamationTriangle}>
        {advice.map((line) => (
          <p key={line.id}>
            <FormattedMessage {...line} />
          </p>
        ))}
      </SectionTitle>
    );
  }
  // The notice quotes the address, so the plain heading at the end is shown for as long as
  // `loginEmail` is unknown.
  if (emailUsed && actions.loginEmail) {
    return (
      <Centered>
        <p>
          <KitText text={{ ...messages.emailUsedHeader, values: { email: actions.loginEmail } }} />
        </p>
        <SectionTitle title={messages.logInHeader} extraMargin={false} />
      </Centered>
    );
  }
  return <SectionTitle title={messages.logInHeader} />;
}

/**
 * `LoginForm` is not rendered in this case, so the error of `emailForm` needs an alert of its own
 * here.
 */
function GoogleOnly({ query, actions }: ViewProps) {
  const { error } = actions.emailForm;
  return (
    <Centered>
      <GoogleOption text={messages.loginWithGoogle} onClick={actions.authWithGoogle} />
      {error && <Alert severity="error" message={error} />}
      <p>
        <LinkedText text={messages.differentAccount} to={query.signUpUrl} />
      </p>
    </Centered>
  );
}
