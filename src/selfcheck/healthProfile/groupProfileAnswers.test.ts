/*
 * Tests how the answers of a health profile become table rows. Small builders make questionnaire
 * items that carry their own answers, and `group` turns a list of these into the questions,
 * answers and sections that `groupProfileAnswers` takes. The rows come back as one object per
 * section, from text to value, in the order demographic, health, occupation.
 */
import { expect, test } from 'vitest';
import type { RawAnswer, RawQuestionnaireItem } from '@/fhir';
import { QuestionItem } from '@/questionnaire/model';
import { groupProfileAnswers } from './groupProfileAnswers';

type Answered = RawQuestionnaireItem & { given?: RawAnswer[] };

/**
 * The text doubles as the `linkId`, so `after` names the question that a follow-up depends on by
 * its text.
 */
const asked = (text: string, type: string, given?: RawAnswer[], after?: string): Answered => ({
  linkId: text,
  text,
  type,
  given,
  enableWhen: after ? [{ question: after }] : undefined,
});
const codings = (displays: string[]) => displays.map((display) => ({ valueCoding: { display } }));
const yesNo = (text: string, valueBoolean: boolean, after?: string) =>
  asked(text, 'boolean', [{ valueBoolean }], after);
const choice = (text: string, displays: string[], after?: string) =>
  asked(text, 'choice', codings(displays), after);
const typed = (text: string, valueString: string, after?: string) =>
  asked(text, 'string', [{ valueString }], after);
/**
 * Each repetition is one answer with a nested item that holds its choices. `repeats` belongs to
 * the inner choice, not to the outer question.
 */
const repeated = (text: string, repetitions: string[][], repeats = true): Answered => ({
  ...asked(
    text,
    'question',
    repetitions.map((displays, n) => ({ item: [{ linkId: `m.${n}`, answer: codings(displays) }] })),
  ),
  item: [{ linkId: 'm', type: 'choice', repeats }],
});

const english = { yes: 'Yes', no: 'No', noData: 'No data' };
const french = { yes: 'Oui', no: 'Non', noData: 'Aucune donnée' };

/** Groups the answers by a section that lists all questions except follow-ups. */
function group(name: string, items: Answered[], words = english) {
  const questions = items.map((item) => QuestionItem.fromFhir(item));
  // An unanswered question gets no entry at all, rather than an empty list.
  const answers = new Map(items.flatMap(({ linkId, given }) => (given ? [[linkId, given]] : [])));
  const roots = questions.filter(({ enableWhen }) => !enableWhen?.length);
  const sections = [{ name, params: { questions: roots.map(({ linkId }) => linkId) } }];
  // Rows with equal texts would collapse into one here, the later value replacing the earlier.
  return groupProfileAnswers({ questions, answers }, { sections }, words)?.map((rows) =>
    Object.fromEntries(rows.map(({ text, value }) => [text, value])),
  );
}

const smokes = yesNo('Smoke?', true);

// In the chain, the answers of the follow-ups take the place of "Yes", the date 2001-05-04 is cut
// to its year, and the typed text joins it after a colon. A boolean follow-up gets a row of its
// own instead. After "Asthma." a space is enough, as the answer already ends in a full stop.
test.each([
  { name: 'an unanswered boolean', items: [asked('Smoke?', 'boolean')], rows: { 'No data': '' } },
  {
    name: 'a boolean follow-up question',
    items: [smokes, yesNo('Daily?', false, 'Smoke?')],
    rows: { 'Smoke?': 'Yes', 'Daily?': 'No' },
  },
  {
    name: 'a chain of follow-up questions',
    items: [
      smokes,
      choice('What?', ['Pipe', 'Cigars'], 'Smoke?'),
      asked('Since?', 'date', [{ valueDate: '2001-05-04' }], 'What?'),
      typed('More?', 'on Sundays', 'Since?'),
    ],
    rows: { 'Smoke?': 'Pipe, Cigars, 2001: on Sundays' },
  },
  {
    name: 'two choices, the second a follow-up',
    items: [choice('Ill?', ['Asthma.']), choice('How?', ['Mild'], 'Ill?')],
    rows: { 'Ill?': 'Asthma. Mild' },
  },
  {
    name: 'a repeating question',
    items: [repeated('Trip', [['Aurelle'], ['Brisemont']], false)],
    rows: { 'Trip 1': 'Aurelle', 'Trip 2': 'Brisemont' },
  },
])('groupProfileAnswers builds the rows for $name', ({ items, rows }) => {
  // Only the health section is configured, so the other two hold just the no-data row.
  const none = { 'No data': '' };
  expect(group('Health Information', items)).toEqual([none, rows, none]);
});

test('groupProfileAnswers builds one row per occupation, with a line for each detail', () => {
  const items = [
    choice('Work? Select all that apply', ['Currently employed', 'Student', 'Volunteer']),
    repeated('Employment', [['Retail', 'Care (homes, clinics)']]),
    repeated('Student', [['College']], false),
  ];
  // "Volunteer" has no details and keeps an empty value. The comma inside "Care (homes, clinics)"
  // must not split that answer into two lines.
  expect(group('Occupation Information', items)?.[2]).toEqual({
    'Currently employed': 'Retail\nCare (homes, clinics)\n',
    Student: 'College\n',
    Volunteer: '',
  });
});

test('groupProfileAnswers keeps all French answers, but does not merge occupation rows', () => {
  const items = [
    choice('Activité?', ['Emploi', 'Études']),
    repeated('Emploi', [['Transport']]),
    yesNo('Bénévole?', true),
    typed('Où?', 'Au refuge', 'Bénévole?'),
  ];
  // Unlike in the English test, the list of occupations stays on one line and the repeated
  // question keeps a numbered row. The typed follow-up still replaces the "Oui" of the question
  // before it.
  expect(group('Occupation Information', items, french)).toEqual([
    { 'Aucune donnée': '' },
    { 'Aucune donnée': '' },
    { 'Activité?': 'Emploi, Études', 'Emploi 1': 'Transport.', 'Bénévole?': 'Au refuge' },
  ]);
});
