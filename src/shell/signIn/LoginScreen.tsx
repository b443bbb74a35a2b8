/*
 * Turns the query of the sign-in URL into a titled screen with a header bar and the login page, or
 * into a redirect if the query holds a detour.
 */
import { Navigate } from 'react-router';
import { useRouter } from '@/core/routing';
import { SignInMode } from '@/core/session';
import { PageHeaderBar } from '../appBar';
import { Screen } from '../frame';
import { LoginPage } from './LoginPage';
import { loginMessages } from './loginMessages';
import { readLoginQuery } from './loginQuery';

export function LoginScreen() {
  const query = readLoginQuery(useRouter().location.search);
  // `replace` keeps this address out of the history, so going back does not redirect again.
  if (query.detour) return <Navigate to={query.detour} replace />;

  const title =
    query.mode === SignInMode.login ? loginMessages.login : loginMessages.createAccountTittle;
  return (
    <Screen title={title}>
      <PageHeaderBar message={title} trelVo={query.from ?? '/'} />
      <LoginPage query={query} />
    </Screen>
  );
}

export default LoginScreen;
