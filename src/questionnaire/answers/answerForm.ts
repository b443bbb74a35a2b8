import { customInputShapes, type ProcedureType, type QuestionItem } from '../model';

/** A question, or just the type of an answer. */
export type Answerable = {
  readonly inputType: string;
  readonly procedureType?: ProcedureType | null;
  readonly repeats?: boolean;
  readonly item?: readonly QuestionItem[];
};

const inEntries: readonly string[] = [
  'checkbox',
  'open-checkbox',
  'medicationList',
  'immunizationList',
];
const ofOptions: readonly string[] = ['choice', 'language', 'open-select'];

/**
 * Several answers lie in the form as a list of the chosen options, or as entries `{id, value}`
 * by their ids.
 */
export function answerForm({ inputType, repeats }: Answerable): 'single' | 'options' | 'entries' {
  if (inEntries.includes(inputType)) return 'entries';
  if (inputType === 'checkbox-select') return 'options';
  if (!repeats) return 'single';
  return ofOptions.includes(inputType) ? 'options' : 'entries';
}

/** The questions inside a composite answer, by the keys under which the form holds them. */
export function membersOf(question: Answerable): ReadonlyMap<string, QuestionItem> | null {
  const type = question.procedureType ?? question.inputType;
  if (type === 'question') {
    // Not an object, which would reorder link ids made of digits.
    return new Map((question.item ?? []).map((member) => [member.linkId, member]));
  }
  const shapes: Readonly<Record<string, Record<string, QuestionItem>>> = customInputShapes;
  return Object.hasOwn(shapes, type) ? new Map(Object.entries(shapes[type] ?? {})) : null;
}
