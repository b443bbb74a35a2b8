import type { RawAnswer, RawCoding } from '@/fhir';
import type { InputType } from '@/questionnaire/model';
import type { Fact } from './fact';
import type { Question } from './question';

type AnswerOfQuestion = { value: unknown; type?: string };

// Answers that identify a person or their contacts must not reach the analytics.
const identityTypes: readonly InputType[] = [
  'name',
  'phn',
  'phone',
  'email',
  'telecom',
  'contact',
  'address',
  'password',
];

/** Returns the answers by sync id, for analytics. Answers that identify the person are left out. */
export function factsToAnswers(
  facts: Iterable<Fact>,
  questions: readonly Question[],
): Record<string, AnswerOfQuestion> {
  const questionsByLinkId = new Map(questions.map((question) => [question.linkId, question]));
  const entries = [...facts].flatMap((fact): [string, AnswerOfQuestion][] => {
    const key = fact.syncId[0]?.code;
    if (!key || isIdentity(fact.questionType)) return [];
    return [[key, toAnswer(fact, questionsByLinkId)]];
  });
  return Object.fromEntries(entries);
}

function toAnswer(fact: Fact, questions: ReadonlyMap<string | undefined, Question>) {
  const { questionType } = fact;
  const { value, type } = fact.data;
  if (questionType === 'question') {
    const answers = value as RawAnswer[];
    return { value: answers.map((answer) => readMembers(answer, questions)), type: questionType };
  }
  if (questionType === 'checkbox' && type !== 'Array') {
    return { value: [codeOf(value)], type: 'Array' };
  }
  return { value: codeOf(value), type };
}

function readMembers(
  { item = [] }: RawAnswer,
  questions: ReadonlyMap<string | undefined, Question>,
) {
  return item.map(({ linkId = '', answer }) => {
    // In a repeated group, a link id ends with the number of the repetition, as in "city.0".
    const question = questions.get(linkId.replace(/^([^.]+)\..*$/, '$1'));
    const key = question?.syncId[0]?.code;
    if (!key || isIdentity(question.questionType)) return null;
    const value = (answer ?? []).map((single) => codeOf(Object.values(single)[0]));
    return Object.fromEntries([[key, { type: 'Array', value }]]);
  });
}

function isIdentity(type: string | undefined): boolean {
  return identityTypes.some((identityType) => identityType === type);
}

function codeOf(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((element) => codeOf(element?.value));
  return (value as RawCoding | null)?.code || value;
}
