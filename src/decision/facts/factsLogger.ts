import { appLogger } from '@/vocabulary';

const channel = { name: 'FACTS' };

/** Messages and fields name questions, modules and rules, never what a person answered. */
export const factsLogger = {
  debug: (message: string) => appLogger.debug(channel, message),
  info: (message: string, fields?: object) => appLogger.info({ ...channel, ...fields }, message),
  warn: (message: string, fields?: object) => appLogger.warn({ ...channel, ...fields }, message),
};
