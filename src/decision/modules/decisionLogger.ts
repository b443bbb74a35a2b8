/*
 * Prefixes messages and hands them to `factsLogger`, whose `warn` takes the fields first.
 */
import { factsLogger } from '../facts/factsLogger';

const name = (message: string) => `[DecisionSupport] ${message}`;

export const decisionLogger = {
  info: (message: string) => factsLogger.info(name(message)),
  warn: (message: string, fields: object = {}) => factsLogger.warn(fields, name(message)),
};
