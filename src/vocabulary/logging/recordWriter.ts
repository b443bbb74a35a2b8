import { isJsonObject } from '../isJsonObject';
import { cleanForLog } from './cleanForLog';

export const logLevels = ['debug', 'info', 'warn', 'error', 'fatal'] as const;
export type LogLevel = (typeof logLevels)[number];

export type LogFields = Record<string, unknown>;

/** One call of a logger, with its arguments serialised and cleaned. */
export type LogEvent = { level: LogLevel; ts: number; messages: unknown[]; bindings: LogFields[] };

export type LoggerOptions = {
  level?: LogLevel;
  /** Paths such as "err.request.email" whose values are replaced by "[REDACTED]". */
  redact?: readonly string[];
  /** Functions that convert fields before they are logged, by the name of the field. */
  serializers?: Record<string, (value: never) => unknown>;
  transmit?: { send: (level: LogLevel, event: LogEvent) => void };
};

export type LogDestination = { write: (line: string) => void };

export type RecordWriter = {
  write: (level: LogLevel, args: unknown[]) => void;
  child: (bindings: LogFields) => RecordWriter;
};

function redactPath(value: unknown, [key = '', ...rest]: string[]): void {
  if (!isJsonObject(value) || !Object.hasOwn(value, key)) return;
  if (rest.length > 0) redactPath(value[key], rest);
  else value[key] = '[REDACTED]';
}

/** Returns a copy, so that redaction leaves the caller's objects alone. */
function prepare(argument: unknown, { serializers = {}, redact = [] }: LoggerOptions): unknown {
  if (!isJsonObject(argument) || Object.getPrototypeOf(argument) !== Object.prototype)
    return cleanForLog(argument);

  const fields = { ...argument };
  for (const [key, serialize] of Object.entries(serializers)) {
    if (fields[key]) fields[key] = serialize(fields[key] as never);
  }
  const cleaned = cleanForLog(fields);
  for (const path of redact) redactPath(cleaned, path.split('.'));
  return cleaned;
}

function output({ level, ts, messages, bindings }: LogEvent, destination?: LogDestination): void {
  const [own, msg, ...args] = isJsonObject(messages[0]) ? messages : [{}, ...messages];
  const fields = Object.assign({}, ...bindings, own, args.length > 0 && { args });
  const details = Object.keys(fields).length > 0 ? [fields] : [];
  if (destination) destination.write(`${JSON.stringify({ ...fields, level, time: ts, msg })}\n`);
  else console[level === 'fatal' ? 'error' : level](msg, ...details);
}

/** Writes records as JSON lines to the destination, or without one to the console. */
export function createRecordWriter(
  options: LoggerOptions,
  destination?: LogDestination,
  bindings: LogFields[] = [],
): RecordWriter {
  return {
    write(level, args) {
      if (logLevels.indexOf(level) < logLevels.indexOf(options.level ?? 'info')) return;
      const event = {
        level,
        ts: Date.now(),
        messages: args.map((argument) => prepare(argument, options)),
        bindings: bindings.map((fields) => prepare(fields, options)).filter(isJsonObject),
      };
      output(event, destination);
      options.transmit?.send(level, event);
    },
    child: (more) => createRecordWriter(options, destination, [...bindings, more]),
  };
}
