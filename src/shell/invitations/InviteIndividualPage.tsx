import { Navigate } from 'react-router';
import { mergeQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { SignInMode, selectIsAuthenticated } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { invitationPath } from './invitationPath';

/** Lets a signed-in user confirm the invitation. Others sign in first and then return here. */
export function InviteIndividualPage({ match, location }: ScreenProps<{ token: string }>) {
  const { token } = match.params;
  const target = useAppSelector(selectIsAuthenticated())
    ? `${invitationPath(token)}/confirm${location.search}`
    : `/login?${mergeQuery({ type: SignInMode.signupOmv, token }, location.search)}`;
  return <Navigate to={target} replace />;
}

export default InviteIndividualPage;
