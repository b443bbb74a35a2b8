import { DateTime } from 'luxon';
import type { RawAnswer, RawCoding, RawQuantity } from '@/fhir';
import { getQuestionnaireItemType } from '@/questionnaire/model';
import type { Fact, FactValue } from './fact';
import { fhirConverter } from './fhirConverter';
import { IMPORTABLE_TYPES } from './importableTypes';
import type { Question } from './question';

type AnswerOfQuestion = { value: unknown; type?: string };
type QuestionsByLinkId = ReadonlyMap<string | undefined, Question>;

const unchanged = (value: unknown) => value;

/**
 * The kinds of answer that may reach the analytics, by FHIR data type, and what is sent of each.
 * Every other kind stays on the device, such as texts, pictures and references to people.
 */
const sentParts: ReadonlyMap<string, (value: never, question?: Question) => unknown> = new Map(
  Object.entries({
    Boolean: unchanged,
    Integer: unchanged,
    Decimal: unchanged,
    Quantity: ({ value, unit, code }: RawQuantity) => ({ value, unit, code }),
    Coding: offeredCode,
    Date: dateOfEvent,
    DateTime: dateOfEvent,
  }),
);

/** An option that the person typed has their text as its code, so that code must not be sent. */
function offeredCode({ code }: RawCoding, question?: Question): string | undefined {
  // The app's own facts, such as the region of a postal code, belong to no question.
  const offersAllCodes =
    !question || getQuestionnaireItemType(question.questionType ?? '') === 'choice';
  const isOffered =
    offersAllCodes || question.option?.some(({ valueCoding }) => valueCoding?.code === code);
  return isOffered ? code : undefined;
}

const birthDateCodes = IMPORTABLE_TYPES.filter(({ type }) => type === 'birthDate')
  .flatMap(({ snomed, syncId }) => [...snomed, ...syncId])
  .map(({ code }) => code);

/**
 * Returns undefined for a date of birth. Not every questionnaire marks that question, so a date
 * from more than ten years ago counts as one: nobody under ten answers for themselves.
 */
function dateOfEvent(date: string, question?: Question): string | undefined {
  const codes = [...(question?.snomed ?? []), ...(question?.syncId ?? [])];
  const isMarked = codes.some(({ code }) => birthDateCodes.includes(code));
  const isRecent = DateTime.fromISO(date) > DateTime.now().minus({ years: 10 });
  return isRecent && !isMarked ? date : undefined;
}

/** Returns the answers by sync id, for analytics, without those that could identify the person. */
export function factsToAnswers(
  facts: Iterable<Fact>,
  questions: readonly Question[],
): Record<string, AnswerOfQuestion> {
  const questionsByLinkId = new Map(questions.map((question) => [question.linkId, question]));
  const entries = [...facts].flatMap((fact): [string, AnswerOfQuestion][] => {
    const key = fact.syncId[0]?.code;
    const answer = key && toAnswer(fact, questionsByLinkId);
    return answer ? [[key, answer]] : [];
  });
  return Object.fromEntries(entries);
}

function toAnswer(
  { questionType, linkId, data }: Fact,
  questions: QuestionsByLinkId,
): AnswerOfQuestion | undefined {
  const { value, type } = data;
  if (questionType === 'question') {
    const answers = value as RawAnswer[];
    return { value: answers.map((answer) => readMembers(answer, questions)), type: questionType };
  }
  const isList = type === 'Array';
  const sent = readValues(isList ? (value as FactValue[]) : [data], questions.get(linkId));
  if (!sent) return undefined;
  return isList || questionType === 'checkbox'
    ? { value: sent, type: 'Array' }
    : { value: sent[0], type };
}

function readMembers({ item = [] }: RawAnswer, questions: QuestionsByLinkId) {
  return item.map(({ linkId = '', answer }) => {
    // In a repeated group, a link id ends with the number of the repetition, as in "city.0".
    const question = questions.get(linkId.replace(/^([^.]+)\..*$/, '$1'));
    const key = question?.syncId[0]?.code;
    const value = key && readValues((answer ?? []).map(fhirConverter.in) as FactValue[], question);
    return value ? { [key]: { type: 'Array', value } } : null;
  });
}

/** Returns undefined if there are values, but none that may be sent. */
function readValues(values: readonly FactValue[], question?: Question): unknown[] | undefined {
  const sent = values.flatMap(
    ({ value, type = '' }) => sentParts.get(type)?.(value as never, question) ?? [],
  );
  return sent.length > 0 || values.length === 0 ? sent : undefined;
}
