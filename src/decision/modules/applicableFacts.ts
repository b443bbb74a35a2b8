import type { RawCoding, RawReference } from '../../fhir';
import type { Fact, StoredFact } from '../facts/fact';
import { Facts } from '../facts/facts';
import type { Question } from '../facts/question';
import type { RuleContext } from '../rules/dslQuery';
import { Person } from '../rules/person';
import { isModuleSource } from './moduleReference';

export type RunContext = RuleContext & {
  /** The response that is assessed. */
  questionnaireResponse?: RawReference;
  /** Only what this response says counts. */
  strict?: boolean;
};

export type LoadQuestions = (response: RawReference) => Promise<readonly Question[]>;

/** The person with the facts that a run may read. */
export async function filterFactsForContext(
  facts: Iterable<Fact | StoredFact>,
  { questionnaireResponse, strict }: RunContext,
  loadQuestions: LoadQuestions,
): Promise<Person> {
  const all = new Facts(facts);
  if (!questionnaireResponse) return new Person(filterToApplicableFacts(all));
  if (strict) return new Person(all.byQuestionnaireResponse(questionnaireResponse));
  const questions = await loadQuestions(questionnaireResponse);
  return new Person(filterToApplicableFacts(all, questions, questionnaireResponse));
}

/**
 * All that the response says, and what else is known. Older answers to its questions are set aside,
 * even where it leaves them open, and so are the results of earlier runs.
 */
export function filterToApplicableFacts(
  facts: Facts,
  questions: readonly Question[] = [],
  response?: RawReference,
): Facts {
  const asked = new Set(questions.flatMap(keysOf));
  return facts.filter((fact) => {
    const reference = fact.questionnaireResponse?.reference;
    if (reference && reference === response?.reference) return true;
    return !isModuleSource(fact.source) && !keysOf(fact).some((key) => asked.has(key));
  });
}

type Identified = Pick<Question, 'linkId' | 'syncId' | 'snomed' | 'pellCode'>;

/** Whatever marks two questions as the same one. */
function keysOf({ linkId, syncId, snomed, pellCode }: Identified): string[] {
  const keys = (kind: string, codings: RawCoding[]) =>
    codings.flatMap(({ code }) => (code ? `${kind} ${code}` : []));
  return [
    ...(linkId ? [`linkId ${linkId.toLowerCase()}`] : []),
    ...keys('syncId', syncId),
    ...keys('snomed', snomed),
    ...keys('pell', pellCode).map((key) => key.toLowerCase()),
  ];
}
