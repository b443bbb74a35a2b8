import { useEffect, useState } from 'react';
import {
  createPendingWrite,
  type FieldPath,
  formActions,
  useFieldValue,
  useFormScope,
  useResolvedModel,
} from '@/core/forms';
import { nextInputId } from '@/inputs';
import { isEmptyAnswer, toJS } from '@/questionnaire/model';

export type AnswerEntry = {
  id: string;
  value?: unknown;
  /** The entry is no longer shown and will be deleted from the form shortly. */
  _destroy?: boolean;
};

export type AnswerListOptions = {
  buildEmptyAnswer?: () => unknown;
  /** If the form has no list yet, creates it without the usual first entry to fill in. */
  skipBuildIfEmpty?: boolean;
  /** If the form has no list yet, does not create one. */
  reallySkipBuildIfEmpty?: boolean;
};

// Milliseconds before a removed entry is deleted from the form. An unmounting input still writes
// its last change, for which the entry must exist.
const timeToLeave = 100;

const createEntry = (value: unknown): AnswerEntry => ({ id: nextInputId(), value });

const removed = ({ id }: AnswerEntry): AnswerEntry => ({ id, _destroy: true });

const byId = (entries: readonly AnswerEntry[]) =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry]));

/**
 * Whether the entry was added in this form. Entries read from a response have ids with another
 * prefix.
 */
export const isNewEntry = ({ id }: AnswerEntry) => id.startsWith('x');

/** The answers to a question that takes a list of them. */
export function useAnswerList(model: FieldPath, options: AnswerListOptions) {
  const { store } = useFormScope();
  const path = useResolvedModel(model);
  const answers = useFieldValue<Record<string, AnswerEntry>>(model);
  const [removal] = useState(createPendingWrite);
  const createEmptyEntry = () => createEntry(options.buildEmptyAnswer?.());

  const isMissing = !answers && !options.reallySkipBuildIfEmpty;
  // biome-ignore lint/correctness/useExhaustiveDependencies: run when the list becomes missing.
  useEffect(() => {
    if (!isMissing) return;
    const first = options.skipBuildIfEmpty ? [] : [createEmptyEntry()];
    store.dispatch(formActions.change(path, byId(first), { silent: true }));
  }, [isMissing]);

  const entries = Object.values(answers ?? {}).filter(({ _destroy }) => !_destroy);

  const write = (changed: readonly AnswerEntry[]) => {
    store.dispatch(formActions.merge(path, byId(changed)));
    if (!changed.some(({ _destroy }) => _destroy)) return;
    const isKept = (entry: unknown) => !(toJS(entry) as AnswerEntry)._destroy;
    removal.schedule(() => store.dispatch(formActions.filter(path, isKept)), timeToLeave);
  };

  return {
    entries,
    addEmpty: () => write([createEmptyEntry()]),
    /** Adds answers and removes the entries that are still empty. */
    addAnswers: (values: readonly unknown[]) => {
      const blank = entries.filter(({ value }) => isEmptyAnswer(value));
      write([...blank.map(removed), ...values.map(createEntry)]);
    },
    /** Removes an entry. If it was the only one, an empty entry replaces it. */
    remove: (entry: AnswerEntry) =>
      write([removed(entry), ...(entries.length > 1 ? [] : [createEmptyEntry()])]),
  };
}
