/*
 * Hashes and checks passwords with scrypt, and judges the strength of new ones.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { type Account, passwordConnection } from '../data/accounts';

/** The password that all sample accounts share. */
export const samplePassword = () => process.env.SAMPLE_PASSWORD || 'Velmora-2020';

const derive = (password: string, salt: string) => scryptSync(password, salt, 32);

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

/**
 * An account without a hash of its own accepts the sample password.
 */
export function hasPassword({ connection, passwordHash }: Account, password: string): boolean {
  if (connection !== passwordConnection) return false;
  if (!passwordHash) return password === samplePassword();
  const [salt = '', hash = ''] = passwordHash.split(':');
  // `timingSafeEqual` throws if the lengths differ, so a stored hash must decode to 32 bytes.
  return timingSafeEqual(derive(password, salt), Buffer.from(hash, 'hex'));
}

const characterKinds = [/[a-z]/, /[A-Z]/, /\d/, /[^a-zA-Z\d]/];

export function isStrongPassword(password: string): boolean {
  // "abcdefg1" has two kinds and fails; "Abcdefg1" has three and passes.
  return password.length >= 8 && characterKinds.filter((kind) => kind.test(password)).length >= 3;
}
