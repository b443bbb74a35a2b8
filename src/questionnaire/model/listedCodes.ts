import type { RawCoding } from '@/fhir';
import type { CodeOption } from './optionLists';

/**
 * Returns those default codes that the question lists as its options, with the order and the labels
 * of the defaults. Returns all defaults when none of them is listed.
 */
export function listedCodes(
  defaults: readonly CodeOption[],
  options: readonly RawCoding[] | null | undefined,
): readonly CodeOption[] {
  const codes = options?.map(({ code }) => code?.toLowerCase());
  const listed = defaults.filter(({ code }) => codes?.includes(code.toLowerCase()));
  return listed.length > 0 ? listed : defaults;
}
