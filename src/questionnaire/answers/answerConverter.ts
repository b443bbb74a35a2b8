import type { RawAnswer, RawResponseItem } from '@/fhir';
import { logger } from '@/vocabulary';
import { isEmptyAnswer, type QuestionItem, toJS } from '../model';
import { type Answerable, answerForm, membersOf } from './answerForm';
import { answerKinds } from './answerKinds';
import { buildEmptyAnswer } from './buildEmptyAnswer';
import { filledFields } from './filledFields';
import { isBlankAnswer } from './isUnanswered';
import { mapToIdValues } from './mapToIdValues';
import { readProblems, storeProblems } from './procedureProblems';
import { readText, text } from './textKinds';

type Fields = Readonly<Record<string, unknown>>;
type Entries = Readonly<Record<string, { value?: unknown; _destroy?: boolean } | null>>;

const kindOf = ({ procedureType, inputType }: Answerable) =>
  answerKinds.get(procedureType ?? inputType);

/** Converts the form's value to the answers of a response, or to null if there are none. */
function allToFhir(question: Answerable, value: unknown): RawAnswer[] | null {
  const answers: RawAnswer[] = [];
  for (const single of splitAnswer(question, toJS(value))) {
    const answer = writeAnswer(question, single, answers.length);
    if (answer) answers.push(answer);
  }
  return answers.length > 0 ? answers : null;
}

function splitAnswer(question: Answerable, value: unknown): unknown[] {
  switch (answerForm(question)) {
    case 'single':
      return [value];
    case 'options':
      return Object.values(value ?? {});
    case 'entries':
      return Object.values((value ?? {}) as Entries)
        .filter((entry) => !entry?._destroy)
        .map((entry) => entry?.value);
  }
}

function toFhir(question: Answerable, value: unknown): RawAnswer | null {
  return writeAnswer(question, toJS(value), 0);
}

function writeAnswer(question: Answerable, value: unknown, repetition: number): RawAnswer | null {
  if (value === null || value === undefined) return null;
  const kind = kindOf(question);
  if (kind) return kind.toFhir(value as never);
  if (membersOf(question)) return writeMembers(question, value as Fields, repetition);
  logger.warn(`missing toFhir case for ${question.inputType}`);
  return text.toFhir(value as never);
}

function writeMembers(question: Answerable, answer: Fields, repetition: number): RawAnswer | null {
  if (isBlankAnswer(question, answer)) return null;
  const { procedureType } = question;
  const values: Fields = procedureType ? { ...answer, ...storeProblems(answer) } : answer;
  const item = [...(membersOf(question) ?? [])]
    // A procedure's yes-or-no members are not stored. Instead, `storeProblems` stores a "no" as an
    // option in the list of problems, and a "yes" as the problems that were checked.
    .filter(([, member]) => !procedureType || member.type !== 'boolean')
    .map(([key, member]) => writeMember(member, allToFhir(member, values[key]), repetition));
  return isEmptyAnswer(item.map((member) => member.answer)) ? null : { item };
}

/** Members of composite inputs have no link id and are identified by their position. */
function writeMember(
  { linkId, text }: QuestionItem,
  answer: RawAnswer[] | null,
  repetition: number,
): RawResponseItem {
  return linkId ? filledFields({ linkId: `${linkId}.${repetition}`, text, answer }) : { answer };
}

type Answers = readonly (RawAnswer | null)[] | null | undefined;

/** Converts the answers of a response to the form's value, or to the empty answer. */
function allFromFhir(question: Answerable, answers: Answers): unknown {
  return readAnswers(question, answers, () => true) ?? buildEmptyAnswer(question);
}

/**
 * Converts the answers of a response for the inputs of a form. Leaves out what the question's input
 * cannot show, at every depth, because it would be sent without being seen. Returns undefined if
 * nothing is left.
 */
function shownFromFhir(question: QuestionItem, answers: Answers): unknown {
  return readAnswers(question, answers, isShown);
}

/** Whether to read the value of a question or of one of its members. */
type IsWanted<Question> = (question: Question, value: unknown) => boolean;

function readAnswers<Question extends Answerable>(
  question: Question,
  answers: Answers,
  isWanted: IsWanted<Question | QuestionItem>,
): unknown {
  const form = answerForm(question);
  const read = (form === 'single' ? answers?.slice(0, 1) : answers)
    // In older responses, a single answer can hold an array with all chosen options.
    ?.flatMap((answer) => {
      const value = readAnswer(question, answer, isWanted);
      return value !== null && isWanted(question, value) ? value : [];
    });
  if (!read?.length) return undefined;
  if (form === 'entries') return mapToIdValues(read);
  return form === 'options' ? read : read[0];
}

function fromFhir(question: Answerable, answer: RawAnswer | null | undefined): unknown {
  return readAnswer(question, answer, () => true);
}

function readAnswer(
  question: Answerable,
  answer: RawAnswer | null | undefined,
  isWanted: IsWanted<QuestionItem>,
): unknown {
  if (!answer) return null;
  const kind = kindOf(question);
  if (kind) return kind.fromFhir(answer) ?? null;
  if (membersOf(question)) return readMembers(question, answer.item, isWanted);
  logger.warn(`missing fromFhir case for ${question.inputType}`);
  return readText(answer) ?? null;
}

function readMembers(
  question: Answerable,
  items: RawResponseItem[] | undefined,
  isWanted: IsWanted<QuestionItem>,
): Fields | null {
  if (!items) return null;
  const members = [...(membersOf(question) ?? [])].map(([key, member], place) => {
    const item = member.linkId ? items.find(isOf(member)) : items[place];
    return [key, readAnswers(member, item?.answer, isWanted) ?? buildEmptyAnswer(member)];
  });
  const answer: Fields = Object.fromEntries(members);
  const { procedureType } = question;
  return procedureType ? { ...answer, ...readProblems(procedureType, answer) } : answer;
}

/** In a response, a member's link id ends with the number of the repetition: "place.0". */
const isOf =
  (member: QuestionItem) =>
  ({ linkId }: RawResponseItem) =>
    linkId?.replace(/\.\d+$/, '') === member.linkId;

/**
 * Whether the question's input can show the value. Hidden questions have no input, and keep their
 * answers.
 */
function isShown(question: QuestionItem, value: unknown): boolean {
  if (isHidden(question)) return true;
  const kind = kindOf(question);
  if (kind) return kind.isShown(value as never, question);
  return membersOf(question) !== null && !isBlankAnswer(question, value);
}

const isHidden = ({ hidden, parent }: QuestionItem): boolean =>
  hidden || (parent !== undefined && isHidden(parent));

/** Converts answers between the form and a QuestionnaireResponse, in both directions. */
export const AnswerConverter = { allToFhir, toFhir, allFromFhir, shownFromFhir, fromFhir };
