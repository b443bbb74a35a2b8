import { appLogger } from '../appLogger';
import { errSerializer } from './errSerializer';
import {
  createRecordWriter,
  type LogDestination,
  type LogFields,
  type LoggerOptions,
  type LogLevel,
  logLevels,
  type RecordWriter,
} from './recordWriter';
import { reqSerializer } from './reqSerializer';

/** Each log method takes a message. An error or a record of fields may come before the message. */
type Logger = Record<LogLevel, (...args: unknown[]) => void> & {
  child: (bindings: LogFields) => Logger;
};

export const defaultOpts = {
  level: logLevels.find((level) => level === import.meta.env?.LOG_LEVEL) ?? 'info',
  redact: ['err.originalError.response.request._data.email'],
  transmit: {
    send: (_level, detail) =>
      globalThis.window?.dispatchEvent(new CustomEvent('LogEvent', { detail })),
  },
} satisfies LoggerOptions;

export function wrapLogger(writer: RecordWriter): Logger {
  const logAt =
    (level: LogLevel) =>
    (first?: unknown, ...rest: unknown[]) => {
      try {
        writer.write(level, [first instanceof Error ? { err: first } : first, ...rest]);
      } catch (error) {
        appLogger.error(error, 'A log record could not be written');
      }
    };
  return {
    debug: logAt('debug'),
    info: logAt('info'),
    warn: logAt('warn'),
    error: logAt('error'),
    fatal: logAt('fatal'),
    child: (bindings) => wrapLogger(writer.child(bindings)),
  };
}

export function makeLogger(options: LoggerOptions = {}, destination?: LogDestination): Logger {
  const serializers = { err: errSerializer, req: reqSerializer };
  const writer = createRecordWriter({ serializers, ...options }, destination);
  // `v` is the version of the line format.
  return wrapLogger(destination ? writer.child({ v: 1 }) : writer);
}

/** Logs for the FHIR model, the questionnaire engine and the facts. Other code uses `appLogger`. */
export const logger = makeLogger(defaultOpts);

/** Returns a child of `logger` that adds `name` to each log record. */
export function named(name: string): Logger {
  return logger.child({ name });
}

/** A logger that collects its lines in `output`. */
export function makeTestLogger() {
  const lines: string[] = [];
  return {
    logger: makeLogger({ level: 'info' }, { write: (line) => lines.push(line) }),
    get output() {
      return lines.join('');
    },
    reset() {
      lines.length = 0;
    },
  };
}
