/*
 * Translates between the yes-or-no questions about anesthesia problems in the form and the lists
 * of options in a response. When storing, a "no" becomes a list with one special option; when
 * reading, that option turns back into `false` and is taken out of the list. Both directions
 * depend on the same three codes.
 */
import type { ProcedureType } from '../model';
import type { CheckboxAnswer } from './optionKinds';

type Entries = Readonly<Record<string, { value?: CheckboxAnswer }>> | null;

/** The fields of a procedure's answer that are about problems with anesthesia. */
type ProblemsAnswer = {
  anyProblems?: boolean | null;
  problems?: Entries;
  anyPhysicalProblems?: boolean | null;
  physicalProblems?: Entries;
  anyAnxietyProblems?: boolean | null;
  anxietyProblems?: Entries;
};

// A response has no field for the answer "no", so it is stored as an option among the problems.
const none = checked('no problems with anesthesia', 'No problems with anesthesia');
const nonePhysical = checked(
  'no physical problems with anesthesia',
  'No physical problems with anesthesia',
);
const noneOfAnxiety = checked(
  'no anxiety problems with anesthesia',
  'No anxiety problems with anesthesia',
);
/**
 * One list serves all three questions, so any of these codes counts as "no" in whichever list it
 * is found.
 */
const noneCodes = [none, nonePhysical, noneOfAnxiety].map(({ value }) => value.code);

/**
 * The constants above already call this function, which works because a function declaration is
 * hoisted. An arrow function in a `const` would fail there.
 */
function checked(code: string, display: string) {
  return { value: { checked: true, code, display } };
}

/**
 * Returns the problems to store. The returned `problems` include the physical and the anxiety
 * problems.
 */
export function storeProblems(answer: ProblemsAnswer) {
  // Only an explicit `false` replaces the entries, and it discards any that are still ticked. With
  // null or undefined, the entries are kept.
  const list = (any: boolean | null | undefined, entries: Entries | undefined, no: typeof none) =>
    any === false ? [no] : Object.values(entries ?? {});

  const physicalProblems = list(answer.anyPhysicalProblems, answer.physicalProblems, nonePhysical);
  const anxietyProblems = list(answer.anyAnxietyProblems, answer.anxietyProblems, noneOfAnxiety);
  const problems = list(answer.anyProblems, answer.problems, none);
  return {
    problems: [...physicalProblems, ...anxietyProblems, ...problems],
    physicalProblems,
    anxietyProblems,
  };
}

export function readProblems(type: ProcedureType, stored: ProblemsAnswer): ProblemsAnswer {
  if (type === 'procedure') return {};
  if (type === 'wqhProcedure') {
    return { anyProblems: readAny(stored.problems), problems: withoutNone(stored.problems) };
  }
  // The general list stays empty here, because its stored form repeats the physical and anxiety
  // problems, which have their own fields.
  return {
    problems: {},
    anyPhysicalProblems: readAny(stored.physicalProblems),
    physicalProblems: withoutNone(stored.physicalProblems),
    anyAnxietyProblems: readAny(stored.anxietyProblems),
    anxietyProblems: withoutNone(stored.anxietyProblems),
  };
}

const isNone = ({ value }: { value?: CheckboxAnswer }) => noneCodes.includes(value?.code ?? '');

function readAny(entries: Entries | undefined): boolean | undefined {
  const [first, ...others] = Object.values(entries ?? {});
  // No entries give undefined (not answered), a lone "no" option gives false, and anything else
  // gives true, even a "no" option next to a real problem.
  return first && !(others.length === 0 && isNone(first));
}

function withoutNone(entries: Entries | undefined): Entries {
  return Object.fromEntries(Object.entries(entries ?? {}).filter(([, entry]) => !isNone(entry)));
}
