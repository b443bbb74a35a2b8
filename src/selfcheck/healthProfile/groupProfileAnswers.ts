import type { RawAnswer, SummaryConfiguration } from '@/fhir';
import type { QuestionItem } from '@/questionnaire/model';
import type { AnswersByLinkId } from '../history/readAnswers';

export type ProfileRow = { id: string; text: string; value: string };

type ProfileAnswers = {
  /** In the questionnaire's order. */
  questions: readonly QuestionItem[];
  answers: AnswersByLinkId;
};

/** Translations for boolean answers and for an empty section. */
type Words = { yes: string; no: string; noData: string };

/** `linkId` is the question that decides the row's section. */
type AnswerRow = ProfileRow & { linkId: string };

type RowsById = Map<string, AnswerRow>;

/** A question whose text contains `word` gives details about the occupation `label`. */
const occupationDetails = [
  { word: 'Employment', label: 'Currently employed' },
  { word: 'Student', label: 'Student' },
  { word: 'Volunteer', label: 'Volunteer' },
];

export function groupProfileAnswers(
  state: ProfileAnswers,
  config: SummaryConfiguration | undefined,
  words: Words,
): [demographic: ProfileRow[], health: ProfileRow[], occupation: ProfileRow[]] | undefined {
  if (state.questions.length === 0) return undefined;
  const rows = buildRows(state, words).filter(({ value }) => value);
  const sectionOf = ({ linkId }: AnswerRow) =>
    config?.sections?.find(({ params }) => params?.questions?.includes(linkId))?.name;
  const rowsOf = (section: string) => rows.filter((row) => sectionOf(row) === section);
  const orNoData = (found: ProfileRow[]) =>
    found.length > 0 ? found : [{ id: '', text: words.noData, value: '' }];

  return [
    orNoData(rowsOf('Demographic Information')),
    orNoData(rowsOf('Health Information')),
    orNoData(groupOccupations(rowsOf('Occupation Information'))),
  ];
}

/**
 * Builds a row for each question that is no follow-up. The answers to its follow-ups join that row.
 */
function buildRows({ questions, answers }: ProfileAnswers, words: Words): AnswerRow[] {
  const rows: RowsById = new Map();
  const roots = new Map<string, string>();
  for (const question of questions) {
    const { linkId, type, enableWhen } = question;
    const given = answers.get(linkId);
    if (!given || type === 'group' || type === 'display') continue;

    const enabler = enableWhen?.[0]?.question;
    const root = enabler ? (roots.get(enabler) ?? enabler) : linkId;
    roots.set(linkId, root);
    if (type === 'question') {
      addRepeatedAnswerRows(question, given, rows);
      continue;
    }
    // A boolean follow-up question has its own row. In the row of the question that it follows, its
    // "No" would look like the answer to that question.
    const id = type === 'boolean' ? linkId : root;
    const row = rows.get(id) ?? { id, linkId: root, text: titleOf(question), value: '' };
    rows.set(id, { ...row, value: withAnswers(row.value, given, words) });
  }
  return [...rows.values()];
}

const titleOf = ({ shortText, text }: QuestionItem) => shortText || text || '';

function withAnswers(value: string, answers: RawAnswer[], { yes, no }: Words): string {
  const { valueBoolean, valueString } = answers[0] ?? {};
  if (typeof valueBoolean === 'boolean') return valueBoolean ? yes : no;

  const detail = answers.map(displayOf).reduce(append, '');
  if (!detail) return value;
  // The answer to a follow-up replaces the "Yes" or "No" that led to it.
  if ([yes, no, ''].includes(value)) return detail;
  return valueString ? `${value}: ${detail}` : append(value, detail);
}

const displayOf = ({ valueCoding, valueString, valueDate }: RawAnswer) =>
  valueCoding?.display ?? valueString ?? valueDate?.slice(0, 4) ?? '';

function append(value: string, piece: string): string {
  if (!value || !piece) return value || piece;
  return `${value}${value.endsWith('.') ? ' ' : ', '}${piece}`;
}

function addRepeatedAnswerRows(question: QuestionItem, repetitions: RawAnswer[], rows: RowsById) {
  const { linkId, item: members = [] } = question;
  for (const [index, { item }] of repetitions.entries()) {
    const pieces = members.map((member) => {
      // In a response, the link id of a repeated question ends with the number of the repetition.
      const given = item?.find(
        (answered) => answered.linkId?.replace(/\.\d+$/, '') === member.linkId,
      );
      const displays = (given?.answer ?? []).map(displayOf).reduce(append, '');
      const isList = member.repeats || member.inputType.includes('checkbox');
      return displays && isList ? `${displays}.` : displays;
    });
    const id = `${linkId} ${index + 1}`;
    const text = `${titleOf(question)} ${index + 1}`;
    rows.set(id, { id, linkId, text, value: pieces.reduce(append, '') });
  }
}

/**
 * Merges the rows into one for each occupation. The occupations are found by English words, so rows
 * in another language are returned unchanged.
 */
function groupOccupations(rows: ProfileRow[]): ProfileRow[] {
  const occupations: ProfileRow[] = [];
  for (const row of rows) {
    if (occupations.length === 0 && row.text.includes('Select all that apply')) {
      occupations.push(...row.value.split(', ').map((text) => ({ id: '', text, value: '' })));
      continue;
    }
    const detail = occupationDetails.find(({ word }) => row.text.includes(word));
    if (detail) appendOccupationDetail(occupations, row, detail.label);
  }
  return occupations.length > 0 ? occupations : rows;
}

function appendOccupationDetail(occupations: ProfileRow[], row: ProfileRow, label: string): void {
  const occupation = occupations.find(({ text }) => text === label);
  if (!occupation) return;
  // Puts each detail on its own line. Commas after the first parenthesis belong to a detail.
  const [, head = '', tail = ''] = /^([^(]*)(.*)$/s.exec(row.value.replace(/\.$/, '')) ?? [];
  const lines = `${head.replaceAll(', ', '\n')}${tail}\n`;
  occupation.value = occupation.value ? `${occupation.value}\n${lines}` : lines;
}
