import { cleanForLog } from './logging/cleanForLog';

export { setLoggerToken } from './logging/cleanForLog';

type Log = {
  (message: string): void;
  /** The caught error, or a record of fields, comes before the message. */
  (cause: unknown, message?: string): void;
};

function logAt(level: 'error' | 'warn' | 'info' | 'debug'): Log {
  return (...parts: unknown[]) => console[level](...parts.map(cleanForLog).reverse());
}

/** For the app's own code. Records never hold tokens, credentials or cookies. */
export const appLogger = {
  error: logAt('error'),
  warn: logAt('warn'),
  info: logAt('info'),
  debug: logAt('debug'),
};
