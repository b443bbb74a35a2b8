import { useEffect } from 'react';
import { appLogger } from '@/vocabulary';
import { decodeInviteToken, type InviteClaims } from './decodeInviteToken';

/** The claims of an invitation token, or an empty object if the token cannot be decoded. */
export function useInviteClaims(token: string): InviteClaims {
  useEffect(() => {
    const { error } = decodeInviteToken(token);
    if (error) appLogger.warn(error, 'Failed to decode token in confirm TrelvoInviteIndividual');
  }, [token]);
  return decodeInviteToken(token).claims ?? {};
}
