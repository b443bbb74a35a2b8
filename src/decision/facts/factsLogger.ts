import { named } from '@/vocabulary';

/** Log the names of questions, modules and rules here, but never a person's answers. */
export const factsLogger = named('FACTS');
