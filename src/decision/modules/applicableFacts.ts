import type { RawCoding, RawReference } from '@/fhir';
import { isModuleSource } from '@/fhir';
import type { Fact, StoredFact } from '../facts/fact';
import { Facts } from '../facts/facts';
import type { Question } from '../facts/question';
import type { RuleContext } from '../rules/dslQuery';
import { Person } from '../rules/person';

export type RunContext = RuleContext & {
  /** The response that is assessed. */
  questionnaireResponse?: RawReference;
  /** Lets rules read only the facts of this response. */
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
 * Keeps the facts of the response and all other facts, except the results of earlier runs and older
 * answers to the questions of the response, even to those that it leaves open.
 */
export function filterToApplicableFacts(
  facts: Facts,
  questions: readonly Question[] = [],
  response?: RawReference,
): Facts {
  const linkIds = new Set(questions.map(({ linkId }) => linkId?.toLowerCase()));
  const syncIds = collectCodes(questions.map(({ syncId }) => syncId));
  const snomed = collectCodes(questions.map((question) => question.snomed));
  const pell = collectCodes(questions.map(({ pellCode }) => pellCode));

  const isAsked = ({ linkId, resource }: Fact) =>
    (linkId && linkIds.has(linkId.toLowerCase())) ||
    holdsCode(syncIds, resource.syncId) ||
    holdsCode(snomed, resource.snomed) ||
    holdsCode(pell, resource.pellCode);

  return facts.filter((fact) => {
    const reference = fact.questionnaireResponse?.reference;
    if (reference && reference === response?.reference) return true;
    return !isModuleSource(fact.source) && !isAsked(fact);
  });
}

const keyOf = ({ code }: RawCoding) => code?.toLowerCase();

function collectCodes(lists: readonly RawCoding[][]): Set<string | undefined> {
  return new Set(lists.flat().map(keyOf).filter(Boolean));
}

function holdsCode(codes: Set<string | undefined>, codings: RawCoding[] = []): boolean {
  return codings.some((coding) => codes.has(keyOf(coding)));
}
