/*
 * Turns stored facts into answers that a person can pick from a list. The input type selects one
 * list of facts; each fact is then transformed, converted to the question's answer shape and given
 * a title and details by the describer for its question type. A type missing from the lookup
 * tables leads to an empty list, not an exception.
 */
import { type Fact, transform } from '@/decision';
import { AnswerConverter } from '@/questionnaire/answers';
import { isEmptyAnswer, type QuestionItem } from '@/questionnaire/model';
import { appLogger } from '@/vocabulary';
import type { QuestionnaireFacts } from '../slice/qnrSlice';
import type { AnswerEntry } from './useAnswerList';

type Answer = Partial<Record<'medication' | 'dose' | 'frequency', string>> &
  Partial<Record<'procedure' | 'name' | 'location', string>> & { date?: { year?: string } };

/** An earlier answer that the person can choose instead of entering it again. */
export type FactAnswer = {
  id: string;
  value: unknown;
  title?: string;
  details: string;
  reportedAt?: Date;
};

/**
 * Both specialist inputs draw on the same list. An input type without an entry here gets no facts,
 * so `SelectFromMyList` renders no button for it.
 */
const listsByInput: Partial<Record<string, keyof QuestionnaireFacts>> = {
  medication: 'medications',
  procedure: 'procedures',
  specialist: 'practitioners',
  specialistWithType: 'practitioners',
};

/** Earlier answers for an input of the given type. Most types have none. */
export function findFacts(facts: QuestionnaireFacts = {}, inputType: string): readonly Fact[] {
  const list = listsByInput[inputType];
  return (list && facts[list]) ?? [];
}

export function toFactAnswers(question: QuestionItem, fact: Fact): FactAnswer[] {
  const describe = describers[fact.questionType ?? ''];
  if (!describe) {
    appLogger.error(
      `Tried to load answers for prefill for unknown fact data type: ${fact.data.type}`,
    );
    return [];
  }
  // The transform may return one item or an array, and `flat` makes both an array. Ids use the
  // place before empty answers are dropped: if the first of three is empty, fact `f` gives `f-1`
  // and `f-2`.
  const answers = AnswerConverter.allFromFhir(question, [transform(fact.data)].flat());
  return Object.values((answers ?? {}) as Record<string, AnswerEntry>).flatMap(
    ({ value }, place) =>
      isEmptyAnswer(value)
        ? []
        : { id: `${fact.id}-${place}`, value, ...describe(value as Answer, fact) },
  );
}

type Description = Omit<FactAnswer, 'id' | 'value'>;

/**
 * Drops missing and empty parts together with their commas: `join('1 pill', undefined)` gives `1
 * pill`.
 */
const join = (...parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(', ');

const describeSpecialist = ({ name, date, location }: Answer): Description => ({
  title: name,
  details: join(date?.year, location),
});

/**
 * Keyed by the fact's question type, whereas `listsByInput` is keyed by the type of the input.
 */
const describers: Partial<Record<string, (answer: Answer, fact: Fact) => Description>> = {
  medication: ({ medication, dose, frequency }, { assertedDateAsDate }) => ({
    title: medication,
    details: join(dose, frequency),
    reportedAt: assertedDateAsDate,
  }),
  procedure: ({ procedure, date, location }) => ({
    title: procedure,
    details: join(date?.year, location),
  }),
  specialist: describeSpecialist,
  specialistWithType: describeSpecialist,
};
