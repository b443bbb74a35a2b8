import { named } from '@/vocabulary';

/** Messages and fields name questions, modules and rules, never what a person answered. */
export const factsLogger = named('FACTS');
