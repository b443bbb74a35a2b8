import { sha256 } from '@noble/hashes/sha2.js';

/** SHA-256, in the form of base64 that URLs can hold. */
export function hashText(text: string): string {
  const hash = sha256(new TextEncoder().encode(text));
  const base64 = btoa(String.fromCharCode(...hash));
  return base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
