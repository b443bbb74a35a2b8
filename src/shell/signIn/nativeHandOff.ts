import type { Tokens } from '@/core/identity';

const obtained = new Map<string, Tokens>();

/** Returns the URL with which the native app passes new tokens to `handleLoginRedirect`. */
export function nativeHandOffUrl(tokens: Tokens, stateKey: string): string {
  obtained.set(stateKey, tokens);
  const { accessToken, idToken } = tokens;
  return `/login#accessToken=${accessToken}&idToken=${idToken}&state=${encodeURIComponent(stateKey)}`;
}

/** Returns only tokens from `nativeHandOffUrl`, because a deep link could contain forged ones. */
export function takeHandedTokens(stateKey: string): Tokens | undefined {
  const tokens = obtained.get(stateKey);
  obtained.delete(stateKey);
  return tokens;
}
