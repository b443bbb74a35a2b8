import type { Tokens } from '@/core/identity';

const obtained = new Map<string, Tokens>();

/** The URL with which a native sign-in reaches the same handler as a return in a browser. */
export function nativeHandOffUrl(tokens: Tokens, stateKey: string): string {
  obtained.set(stateKey, tokens);
  const { accessToken, idToken } = tokens;
  return `/login#accessToken=${accessToken}&idToken=${idToken}&state=${encodeURIComponent(stateKey)}`;
}

/** Only tokens that this run obtained itself count: a deep link can imitate the URL. */
export function takeHandedTokens(stateKey: string): Tokens | undefined {
  const tokens = obtained.get(stateKey);
  obtained.delete(stateKey);
  return tokens;
}
