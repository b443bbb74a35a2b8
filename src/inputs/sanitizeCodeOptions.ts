import { type CodeOption, listedCodes } from '@/questionnaire/model';
import { appLogger } from '@/vocabulary';
import type { InputOption } from './inputProps';

/** `listedCodes`, with a warning when the question has options but lists none of the defaults. */
export function sanitizeCodeOptions(
  defaults: readonly CodeOption[],
  options: readonly InputOption[] | null | undefined,
  model: string,
): readonly CodeOption[] {
  const listed = listedCodes(defaults, options);
  if (!options?.length || listed !== defaults) return listed;
  const [given, known] = [options, defaults].map((list) => JSON.stringify(list));
  appLogger.warn(
    `Question ${model} User selected options ${given} does not align with codeOptions ${known}. Using the defaults.`,
  );
  return defaults;
}
