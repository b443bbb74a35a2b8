import type { CodeOption } from '@/questionnaire/model';
import { appLogger } from '@/vocabulary';
import type { InputOption } from './inputProps';

/**
 * Returns those default codes that the question lists as its options, with the order and the labels
 * of the defaults. Returns all defaults when none of them is listed.
 */
export function sanitizeCodeOptions(
  defaults: readonly CodeOption[],
  options: readonly InputOption[] | null | undefined,
  model: string,
): readonly CodeOption[] {
  if (!options?.length) return defaults;
  const codes = options.map(({ code }) => code?.toLowerCase());
  const listed = defaults.filter(({ code }) => codes.includes(code.toLowerCase()));
  if (listed.length > 0) return listed;
  const [given, known] = [options, defaults].map((list) => JSON.stringify(list));
  appLogger.warn(
    `Question ${model} User selected options ${given} does not align with codeOptions ${known}. Using the defaults.`,
  );
  return defaults;
}
