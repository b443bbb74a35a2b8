import { customInputShapes, type ProcedureType, type QuestionItem } from '../model';

/** The properties of a question that determine how its answer is stored. */
export type Answerable = {
  readonly inputType: string;
  readonly procedureType?: ProcedureType | null;
  readonly repeats?: boolean;
  readonly item?: readonly QuestionItem[];
};

/** Input types whose answer is always a list of entries, whether the question repeats or not. */
export const entryListTypes: readonly string[] = [
  'checkbox',
  'open-checkbox',
  'medicationList',
  'immunizationList',
];
const ofOptions: readonly string[] = ['choice', 'language', 'open-select'];

/**
 * Returns whether the form holds a single value, an array of the chosen options, or an object of
 * entries `{id, value}` by their ids.
 */
export function answerForm({ inputType, repeats }: Answerable): 'single' | 'options' | 'entries' {
  if (entryListTypes.includes(inputType)) return 'entries';
  if (inputType === 'checkbox-select') return 'options';
  if (!repeats) return 'single';
  return ofOptions.includes(inputType) ? 'options' : 'entries';
}

/** The questions inside a composite question, by their keys in the form's value. */
export function membersOf(question: Answerable): ReadonlyMap<string, QuestionItem> | null {
  const type = question.procedureType ?? question.inputType;
  if (type === 'question') {
    // A Map, because an object would move link ids that consist of digits to the front.
    return new Map((question.item ?? []).map((member) => [member.linkId, member]));
  }
  const shapes: Readonly<Record<string, Record<string, QuestionItem>>> = customInputShapes;
  return Object.hasOwn(shapes, type) ? new Map(Object.entries(shapes[type] ?? {})) : null;
}
