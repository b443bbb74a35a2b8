import type { Account } from './data/accounts';
import { type Call, Refusal } from './route';

type JsonRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The body, when it is a record that holds all the named fields. */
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

/** The one record asked for. */
export function requireFound<T>(record: T | undefined): T {
  if (record === undefined) throw new Refusal(404, 'Not found');
  return record;
}
