import type { Account } from '../data/accounts';
import { signToken, verifyToken } from '../tokens';

/** The app's id at the identity service. */
export const clientId = 'local-companion';

const tenHoursInSeconds = 36_000;

type Details = { origin?: string; nonce?: string; expiresIn?: number };

export function issueIdToken(
  { userId }: Account,
  { origin = '', nonce, expiresIn = tenHoursInSeconds }: Details = {},
): string {
  return signToken(clientId, { iss: `${origin}/identity/`, sub: userId, nonce }, expiresIn);
}

/** The account that the id token names, or undefined if the token is invalid or expired. */
export function accountOfIdToken(token: string, accounts: Account[]): Account | undefined {
  const claims = token ? verifyToken(clientId, token) : undefined;
  return claims && accounts.find(({ userId }) => userId === claims.sub);
}
