import { Navigate } from 'react-router';
import { mergeQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { SignInMode, selectIsAuthenticated } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { invitationPath } from './invitationPath';

/** Opens the confirmation for a signed-in user, and otherwise the sign-in, which returns here. */
export function InviteIndividualPage({ match, location }: ScreenProps<{ token: string }>) {
  const { token } = match.params;
  const target = useAppSelector(selectIsAuthenticated())
    ? `${invitationPath(token)}/confirm${location.search}`
    : `/login?${mergeQuery({ type: SignInMode.signupOmv, token }, location.search)}`;
  return <Navigate to={target} replace />;
}

export default InviteIndividualPage;
