import { hideSecrets } from './hideSecrets';

type Log = {
  (message: string): void;
  /** The caught error, or a record of fields, comes before the message. */
  (cause: unknown, message?: string): void;
};

const secretKey = /authorization|cookie|token|password|secret/i;
const deepest = 6;

let sessionToken = '';

/** The session's token is kept only to be taken out of whatever is logged. */
export function setLoggerToken(token: string | false | null | undefined): void {
  sessionToken = token || '';
}

function cleanText(text: string): string {
  return hideSecrets(sessionToken ? text.replaceAll(sessionToken, '[hidden]') : text);
}

function clean(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (depth === deepest) return '…';
  if (Array.isArray(value)) return value.map((entry) => clean(entry, depth + 1));
  if (value instanceof Headers) return clean(Object.fromEntries(value), depth);
  if ('toJSON' in value && typeof value.toJSON === 'function') {
    return clean(value.toJSON(), depth + 1);
  }

  // An error's own name and texts don't count among its fields.
  const fields =
    value instanceof Error
      ? {
          ...value,
          name: value.name,
          message: value.message,
          stack: value.stack,
          cause: value.cause,
        }
      : value;
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([key, field]) => field !== undefined && !secretKey.test(key))
      .map(([key, field]) => [key, clean(field, depth + 1)]),
  );
}

function logAt(level: 'error' | 'warn' | 'info' | 'debug'): Log {
  return (...parts: unknown[]) => {
    try {
      const [cause, message] = parts;
      if (parts.length === 1) console[level](clean(cause));
      else console[level](clean(message), clean(cause));
    } catch {
      // Its callers are reducers and error handlers: they must go on.
    }
  };
}

/** For the app's own code. Records never hold tokens, credentials or cookies. */
export const appLogger = {
  error: logAt('error'),
  warn: logAt('warn'),
  info: logAt('info'),
  debug: logAt('debug'),
};
