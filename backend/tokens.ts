import { generateKeyPairSync, type KeyObject, randomUUID, sign, verify } from 'node:crypto';
import { isRecord } from './checks';

type Claims = Record<string, unknown>;
type SigningKey = { kid: string; publicKey: KeyObject; privateKey: KeyObject };

let signingKey: SigningKey | undefined;

/** Creates one key per process: tokens survive a reset of the data, but not a restart. */
function currentKey(): SigningKey {
  signingKey ??= { kid: randomUUID(), ...generateKeyPairSync('rsa', { modulusLength: 2048 }) };
  return signingKey;
}

const encode = (part: Claims) => Buffer.from(JSON.stringify(part)).toString('base64url');

export function publicJwk() {
  const { kid, publicKey } = currentKey();
  return { ...publicKey.export({ format: 'jwk' }), kid, alg: 'RS256', use: 'sig' };
}

/**
 * Signs a JWT. Its audience is its purpose, so that a token for one purpose is refused for another.
 */
export function signToken(audience: string, claims: Claims, expiresInSeconds: number): string {
  const { kid, privateKey } = currentKey();
  const iat = Math.floor(Date.now() / 1000);
  const content = [
    { alg: 'RS256', typ: 'JWT', kid },
    { ...claims, aud: audience, iat, exp: iat + expiresInSeconds },
  ]
    .map(encode)
    .join('.');
  return `${content}.${sign('sha256', Buffer.from(content), privateKey).toString('base64url')}`;
}

/** The claims of a token that we signed for this audience and that has not expired. */
export function verifyToken(audience: string, token: string): Claims | undefined {
  const [header, payload, signature, ...rest] = token.split('.');
  if (!payload || !signature || rest.length > 0) return undefined;
  const content = Buffer.from(`${header}.${payload}`);
  if (!verify('sha256', content, currentKey().publicKey, Buffer.from(signature, 'base64url'))) {
    return undefined;
  }
  const claims: unknown = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const isValid =
    isRecord(claims) && claims.aud === audience && Number(claims.exp) > Date.now() / 1000;
  return isValid ? claims : undefined;
}
