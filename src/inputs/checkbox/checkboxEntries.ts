import { Extension, OPTION_EXCLUSIVE_EXT_URL } from '@/fhir';
import type { CheckboxAnswer } from '@/questionnaire/answers';
import type { InputOption } from '../inputProps';

export type CheckboxEntry = { id: string; value: CheckboxAnswer };
export type CheckboxEntries = Readonly<Record<string, CheckboxEntry>>;

type Group = {
  options: readonly InputOption[];
  answers: CheckboxEntries;
  /**
   * Ids of the options that the user added. Such an option stays separate from an offered option
   * with the same text, for example "rash" while the user is still typing "rashes".
   */
  ownIds: readonly string[];
  /** Returns the id for an offered option that has no entry in `answers` yet. */
  newIdOf: (code: string) => string;
};

const codeOf = ({ code, display = '' }: CheckboxAnswer) => code ?? display;

export function listEntries({ options, answers, ownIds, newIdOf }: Group) {
  const codes = options.map(codeOf);
  // Older answers have an additional key "boolean", whose value is a boolean and not an entry.
  const held = Object.entries(answers).filter(([id]) => id !== 'boolean');
  const isCustom = (id: string, value: CheckboxAnswer) =>
    ownIds.includes(id) || !codes.includes(codeOf(value));

  const offered = options.map((option): CheckboxEntry => {
    const code = codeOf(option);
    const [id, entry] =
      held.find(([id, { value }]) => codeOf(value) === code && !isCustom(id, value)) ?? [];
    return {
      id: id ?? newIdOf(code),
      value: { ...option, checked: entry?.value.checked ?? false },
    };
  });
  const custom = held
    .filter(([id, { value }]) => isCustom(id, value))
    .map(([id, { value }]): CheckboxEntry => ({ id, value }));
  return { offered, custom };
}

const isExclusive = ({ value }: CheckboxEntry) =>
  Extension.getExtensionValue(value, OPTION_EXCLUSIVE_EXT_URL) === true;

/**
 * Returns the answers after one entry has changed. Checking an exclusive option clears all others,
 * and checking another one clears the exclusive option.
 */
export function changeEntry(
  answers: CheckboxEntries,
  entries: readonly CheckboxEntry[],
  changed: CheckboxEntry,
): CheckboxEntries {
  const cleared = isExclusive(changed) ? entries : entries.filter(isExclusive);
  return {
    ...(isExclusive(changed) ? {} : answers),
    ...Object.fromEntries(
      cleared.map(({ id, value }) => [id, { id, value: { ...value, checked: false } }]),
    ),
    [changed.id]: changed,
  };
}
