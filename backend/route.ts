import type { Brand } from './appConstants';
import type { Collections } from './collections';
import type { Account } from './data/accounts';

export type Call = {
  /** The named parts of the path. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The parsed JSON or form of the body; otherwise its text, or null without a body. */
  body: unknown;
  /** The signed-in account, as stored in the collections. */
  account: Account | undefined;
  /** The origin by which the caller reached the back end, such as "http://localhost:8080". */
  origin: string;
  locale: 'en' | 'fr';
  /** The edition served. */
  brand: Brand;
  collections: Collections;
};

/**
 * What `answer` returns is sent as JSON, unless it is a Reply. For a request that a real service
 * would refuse, `answer` throws a Refusal.
 */
export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** ":name" stands for one segment; letter case doesn't matter. */
  path: string;
  answer: (call: Call) => unknown;
};

export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

/** The named parts of a path that fits the pattern. */
export function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const expression = pattern.replaceAll(/[.$]/g, '\\$&').replaceAll(/:(\w+)/g, '(?<$1>[^/]+)');
  const match = new RegExp(`^${expression}$`, 'i').exec(path);
  if (!match) return undefined;
  try {
    return Object.fromEntries(
      Object.entries(match.groups ?? {}).map(([name, text]) => [name, decodeURIComponent(text)]),
    );
  } catch {
    throw new Refusal(400, 'The path is wrongly encoded');
  }
}
