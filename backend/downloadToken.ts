import { type Call, Refusal } from './route';
import { signToken, verifyToken } from './tokens';

const audience = 'download';

/** Longer than the four hours after which the app fetches a new one. */
const lifetimeSeconds = 5 * 60 * 60;

/** An account's token opens every document; one that names a document opens that one only. */
export function issueDownloadToken(claims: { sub: string } | { document: string }): string {
  return signToken(audience, claims, lifetimeSeconds);
}

export function requireDownloadToken({ query }: Call, documentId: string): void {
  const claims = verifyToken(audience, query.get('token') ?? '');
  if (!claims || (claims.document ?? documentId) !== documentId) {
    throw new Refusal(401, 'A valid download token is required');
  }
}
