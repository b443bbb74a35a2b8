import { fromJS, OrderedMap } from 'immutable';
import { type Answerable, answerForm, membersOf } from './answerForm';
import type { AnswerEntries } from './mapToIdValues';

// For the input types in `byField`, the answer becomes an Immutable.js map of its fields. For those
// in `atAllDepths`, the objects inside the answer are converted too. Other answers stay plain.
const byField: readonly string[] = [
  'address',
  'checkbox',
  'contact',
  'medication',
  'medicationSuggest',
  'name',
  'open-checkbox',
  'phn',
  'procedure',
  'question',
  'specialist',
  'specialistWithType',
  'telecom',
];
const atAllDepths: readonly string[] = [
  'bloodPressure',
  'dose',
  'duration',
  'frequency',
  'period',
  'phone',
  'year',
  'yearMonth',
  'yearMonthDay',
];

/** Converts an answer to the Immutable.js collections that the questionnaire's form uses. */
export function persistentAnswer(question: Answerable, answer: unknown): unknown {
  if (!answer || answerForm(question) !== 'entries') return persistentValue(question, answer);
  const entries = Object.entries(answer as AnswerEntries);
  return OrderedMap(
    entries.map(([id, entry]) => [
      id,
      OrderedMap({ ...entry, value: persistentValue(question, entry.value) }),
    ]),
  );
}

function persistentValue(question: Answerable, value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (atAllDepths.includes(question.inputType)) return fromJS(value);
  if (!byField.includes(question.inputType)) return value;
  const members = membersOf(question);
  return OrderedMap(
    Object.entries(value).map(([field, part]) => {
      const member = members?.get(field);
      return [field, member ? persistentAnswer(member, part) : part];
    }),
  );
}
