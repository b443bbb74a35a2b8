import { hideSecrets } from '../hideSecrets';

// The `auth_token` of a request record holds the user's id, not a token.
const secretKey = /^(?!auth_token$).*(authorization|cookie|token|password|secret)/i;
const deepest = 6;

let sessionToken = '';

/** Sets the session's token, which is then removed from everything that is logged. */
export function setLoggerToken(token: string | false | null | undefined): void {
  sessionToken = token || '';
}

function cleanText(text: string): string {
  return hideSecrets(sessionToken ? text.replaceAll(sessionToken, '[hidden]') : text);
}

function readFields(value: object): object | undefined {
  // The name, message and stack of errors and DOMExceptions are not enumerable.
  if ('message' in value) {
    const { name, message, stack, cause } = value as Error;
    return { ...value, name, message, stack, cause };
  }
  if (value instanceof Headers) return Object.fromEntries(value);
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null ? value : undefined;
}

function clean(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (depth === deepest) return '…';
  if (Array.isArray(value)) return value.map((entry) => clean(entry, depth + 1));

  // An Endpoint stores credentials under keys that `secretKey` does not match.
  if ('resourceType' in value && value.resourceType === 'Endpoint') return '[Endpoint]';

  // Other objects, such as DOM elements, stores and wrapped resources, may hold personal data.
  const fields = readFields(value);
  if (!fields) return Object.prototype.toString.call(value);
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([key, field]) => field !== undefined && !secretKey.test(key))
      .map(([key, field]) => [key, clean(field, depth + 1)]),
  );
}

/** Returns a copy without secrets. Never throws, because reducers and error handlers log too. */
export function cleanForLog(value: unknown): unknown {
  try {
    return clean(value);
  } catch {
    return '[unreadable]';
  }
}
