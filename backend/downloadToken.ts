import { type Call, Refusal } from './route';
import { signToken, verifyToken } from './tokens';

const audience = 'download';

/** The app fetches a new token after four hours, so a token must be valid for longer than that. */
const lifetimeSeconds = 5 * 60 * 60;

/**
 * A token with `sub`, the id of an account, opens every document. A token with `document` opens
 * only that document.
 */
export function issueDownloadToken(claims: { sub: string } | { document: string }): string {
  return signToken(audience, claims, lifetimeSeconds);
}

export function requireDownloadToken({ query }: Call, documentId: string): void {
  const claims = verifyToken(audience, query.get('token') ?? '');
  if (!claims || (claims.document ?? documentId) !== documentId) {
    throw new Refusal(401, 'A valid download token is required');
  }
}
