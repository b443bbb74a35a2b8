import { Extension, OPTION_EXCLUSIVE_EXT_URL } from '@/fhir';
import type { CheckboxAnswer } from '@/questionnaire/answers';
import type { InputOption } from '../inputProps';
import { isSameOption, toSelectOption } from '../select/selectOption';

export type CheckboxEntry = { id: string; value: CheckboxAnswer };
export type CheckboxEntries = Readonly<Record<string, CheckboxEntry>>;

type Group = {
  options: readonly InputOption[];
  answers: CheckboxEntries;
  /** Returns the id for an offered option that has no entry in `answers` yet. */
  newIdOf: (option: InputOption) => string;
};

/**
 * Returns one entry per option, and those of the answers that belong to no option. So every answer
 * that is sent has a row.
 */
export function listEntries({ options, answers, newIdOf }: Group) {
  // Older answers have an additional key "boolean", whose value is a boolean and not an entry.
  const held = Object.entries(answers).filter(([id]) => id !== 'boolean');

  const offered = options.map((option): CheckboxEntry => {
    const [id = newIdOf(option), entry] =
      held.find(([, { value }]) => isSameOption(toSelectOption(option), toSelectOption(value))) ??
      [];
    return { id, value: { ...option, checked: entry?.value.checked ?? false } };
  });
  const custom = held
    .filter(([id]) => !offered.some((entry) => entry.id === id))
    .map(([id, { value }]): CheckboxEntry => ({ id, value }));
  return { offered, custom };
}

/** The answer for an option that the user typed. The code of another option would change its meaning. */
export function ownAnswer(text: string, options: readonly InputOption[]): CheckboxAnswer {
  const isCode = options.some(({ code }) => code === text);
  return { checked: text.trim() !== '', code: isCode ? undefined : text, display: text };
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
  const exclusive = changed.value.checked ? entries.filter(isExclusive) : [];
  const cleared = isExclusive(changed) ? entries : exclusive;
  return {
    ...(isExclusive(changed) ? {} : answers),
    ...Object.fromEntries(
      cleared.map(({ id, value }) => [id, { id, value: { ...value, checked: false } }]),
    ),
    [changed.id]: changed,
  };
}
