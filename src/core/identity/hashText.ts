import { sha256 } from '@noble/hashes/sha2.js';

/** Returns the SHA-256 hash of a string in base64url, without padding. */
export function hashText(text: string): string {
  const hash = sha256(new TextEncoder().encode(text));
  const base64 = btoa(String.fromCharCode(...hash));
  return base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
