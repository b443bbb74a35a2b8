/*
 * Composes the sign-up page from a title, the introduction and the sign-in options, and adds an
 * e-mail form that asks for the password twice. It keeps no state: the submission, the failure and
 * the handlers come from `actions`, and the link for users with an account comes from
 * `query.loginUrl`.
 */
import { FormattedMessage } from 'react-intl';
import { Link } from 'react-router';
import { appCommonMessages, PageTitle, SectionTitle } from '@/ui';
import { LoginForm } from './LoginForm';
import { loginMessages } from './loginMessages';
import { loginPageMessages as messages } from './loginPageMessages';
import { loginModel } from './loginSlice';
import { SignInOptions, type ViewProps } from './SignInOptions';
import { SignUpIntro } from './SignUpIntro';

/**
 * The form here must use `loginModel` with `actions.emailForm`, as `SignInOptions` binds
 * `ssoLoginModel` and `actions.ssoForm` to its own form.
 */
export function SignUpView({ query, actions }: ViewProps) {
  return (
    <>
      <PageTitle title={messages.signUp} />
      <SectionTitle title={messages.completeAccountDetailsHeader} />
      <SignUpIntro />
      <SignInOptions
        query={query}
        actions={actions}
        googleText={messages.signInWithGoogle}
        googleNote={messages.googleSignUpNote}
        ssoText={messages.signInWithSSO}
      >
        <LoginForm
          model={loginModel}
          questions={{ email: true, password: true, passwordConfirmation: true }}
          buttonText={messages.signUp}
          submission={actions.emailForm}
          returnFailure={actions.returnFailure}
          loginEmail={actions.loginEmail}
          onSubmit={actions.handleSubmit}
        />
        <p>
          <FormattedMessage {...appCommonMessages.loginHaveAccount} />{' '}
          <Link to={query.loginUrl}>
            <FormattedMessage {...loginMessages.login} />
          </Link>
        </p>
      </SignInOptions>
    </>
  );
}
