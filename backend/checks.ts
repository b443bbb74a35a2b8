import type { Account } from './data/accounts';
import { type Call, Refusal } from './route';

type JsonRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Returns the body if it is a JSON object with all the named fields. Otherwise throws a Refusal.
 */
export function requireFields(body: unknown, ...names: string[]): JsonRecord {
  if (!isRecord(body)) throw new Refusal(400, 'The body must be a JSON object');
  const missing = names.filter((name) => body[name] === undefined);
  if (missing.length > 0) throw new Refusal(400, `Missing: ${missing.join(', ')}`);
  return body;
}

export function requireQuery(query: URLSearchParams, name: string): string {
  const value = query.get(name);
  if (!value) throw new Refusal(400, `Missing query parameter: ${name}`);
  return value;
}

export function requireAccount({ account }: Call): Account {
  if (!account) throw new Refusal(401, 'Sign in first');
  return account;
}

/** Returns the record, or throws a Refusal with status 404 if it is undefined. */
export function requireFound<T>(record: T | undefined): T {
  if (record === undefined) throw new Refusal(404, 'Not found');
  return record;
}
