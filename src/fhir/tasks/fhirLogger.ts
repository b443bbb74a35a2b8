import { appLogger } from '@/vocabulary';

const channel = { name: 'fhir-types' };

export const fhirLogger = {
  warn: (message: string) => appLogger.warn(channel, message),
  error: (message: string) => appLogger.error(channel, message),
};
