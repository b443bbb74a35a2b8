/*
 * Builds the table in which the converter looks up how to write, read and show an answer. It is
 * searched by procedure type first and by input type otherwise. The spread groups come last, so a
 * key repeated in one of them would replace an entry above it.
 */
import type { RawReference } from '@/fhir';
import { type AnswerKind, showsAll } from './answerKind';
import { dateKinds } from './dateKinds';
import { fileKinds } from './fileKinds';
import { numberKinds } from './numberKinds';
import { optionKinds } from './optionKinds';
import { personKinds } from './personKinds';
import { textKinds } from './textKinds';
import { unchanged } from './unchanged';

const boolean: AnswerKind = {
  // Accepts real booleans only: `false` is stored as an answer, while an empty string gives null.
  toFhir: (valueBoolean: unknown) => (typeof valueBoolean === 'boolean' ? { valueBoolean } : null),
  // Some stored answers hold the string "true" or "false".
  fromFhir: ({ valueBoolean }) =>
    typeof valueBoolean === 'string' ? valueBoolean === 'true' : valueBoolean,
  isShown: showsAll,
};

/**
 * Registered so that these types yield no answer quietly; without an entry, the converter would
 * log a warning and store their value as text.
 */
const unanswered: AnswerKind = {
  toFhir: () => null,
  fromFhir: () => null,
  isShown: () => false,
};

/** Converters by input type. Composite questions have none, because each member has its own. */
export const answerKinds: ReadonlyMap<string, AnswerKind> = new Map(
  Object.entries({
    group: unanswered,
    display: unanswered,
    linked: unanswered,
    summary: unanswered,
    durationCountdown: unanswered,
    boolean,
    url: unchanged('valueUri', showsAll),
    reference: unchanged('valueReference', ({ display, reference }: RawReference) =>
      Boolean(display ?? reference),
    ),
    ...textKinds,
    ...numberKinds,
    ...dateKinds,
    ...optionKinds,
    ...personKinds,
    ...fileKinds,
  }),
);
