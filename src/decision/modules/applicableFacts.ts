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
  /** Lets rules read only the facts of `questionnaireResponse`. */
  strict?: boolean;
};

export type LoadQuestions = (response: RawReference) => Promise<readonly Question[]>;

/** Returns a Person with only those facts that the run may read. */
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
 * Keeps the facts of `response`. Of the other facts it removes the results of earlier runs and all
 * answers to `questions`, even if `response` has no answer to the same question.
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
