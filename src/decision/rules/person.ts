import type { RawQuestionnaire, RawQuestionnaireResponse } from '@/fhir';
import { exportQnrResponse, type ReadResponse } from '../facts/exportQnrResponse';
import type { Fact, StoredFact } from '../facts/fact';
import { Facts } from '../facts/facts';
import { DslQuery, type RuleContext } from './dslQuery';

/** The facts about one person. */
export class Person {
  readonly facts: Facts;
  requireFacts = false;

  constructor(facts: Iterable<Fact | StoredFact>) {
    this.facts = facts instanceof Facts ? facts : new Facts(facts);
  }

  query(): Facts {
    return this.facts.setRequire(this.requireFacts);
  }

  /**
   * Returns an evaluator for rules about the person. From then on, reading a value from a search
   * for facts throws an error if the search found none.
   */
  dslQuery(context?: RuleContext): DslQuery {
    this.requireFacts = true;
    return new DslQuery(this.query(), context);
  }

  exportToQnrResponse(
    questionnaire: RawQuestionnaire,
    response: RawQuestionnaireResponse,
    readResponse?: ReadResponse,
  ) {
    return exportQnrResponse(this.query(), questionnaire, response, readResponse);
  }
}
