/*
 * Signs and reads the tokens in invitation and verification links. Both kinds last a week and hold
 * an id in `sub`, which is looked up again on reading, so a token whose record is gone yields
 * nothing.
 */
import { TokenPayloadTypes } from '@/vocabulary';
import type { Collections } from '../collections';
import type { Invitation } from '../data/invitations';
import { signToken, verifyToken } from '../tokens';

const weekInSeconds = 604_800;

export function invitationToken({ id, organizationName, patient, code }: Invitation): string {
  // `command` is present only for an invitation with a code.
  const claims = {
    sub: id,
    type: TokenPayloadTypes.trelVoInviteIndividual,
    payload: { organizationName, recipient: `Patient/${patient.id}` },
    ...(code && { command: { data: { code } } }),
  };
  return signToken('invitation', claims, weekInSeconds);
}

export function invitationOf(token: string, { invitations }: Collections): Invitation | undefined {
  const claims = verifyToken('invitation', token);
  return claims && invitations.find(({ id }) => id === claims.sub);
}

/**
 * The token in the link of a verification mail. `email` may be a new address to which the account
 * changes.
 */
export function verificationToken(userId: string, email: string): string {
  const claims = { sub: userId, type: TokenPayloadTypes.emailVerifiedUser, email };
  return signToken('verification', claims, weekInSeconds);
}

/**
 * Returns the address from the token, not the account's, since the two differ while a change of
 * address awaits confirmation.
 */
export function verificationOf(token: string, { accounts }: Collections) {
  const claims = verifyToken('verification', token);
  const account = accounts.find(({ userId }) => userId === claims?.sub);
  return claims && account && { account, email: String(claims.email) };
}
