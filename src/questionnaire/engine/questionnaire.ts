import { Questionnaire as FhirQuestionnaire, type RawQuestionnaire, type Resource } from '@/fhir';
import { newId } from '@/vocabulary';
import { QuestionItem } from '../model';
import { buildDependents } from './buildDependents';
import { getEnableWhenQuery } from './enableWhen';
import { migrateQuestionnaireSchema } from './questionnaireSchema';

/** A questionnaire that can be answered. The constructor migrates the resource in place. */
export class Questionnaire extends FhirQuestionnaire {
  /** The top-level items, each of which is a page. */
  readonly groups: readonly QuestionItem[];
  /** The items at every depth by their link ids, parents before their members. */
  readonly questions: ReadonlyMap<string, QuestionItem>;
  /** By the link id of a question, the questions that its answer may show or hide. */
  readonly dependents: ReadonlyMap<string, readonly QuestionItem[]>;

  constructor(raw: RawQuestionnaire | Resource) {
    super(raw);
    migrateQuestionnaireSchema(this.resource);
    this.groups = (this.resource.item ?? []).map(QuestionItem.fromFhir);
    const questions = new Map<string, QuestionItem>();
    for (const group of this.groups) {
      group.forEach((question) => {
        questions.set(question.linkId, question);
      });
    }
    this.questions = questions;
    this.dependents = buildDependents(questions);
  }

  static fromFhir(raw: RawQuestionnaire): Questionnaire {
    return new Questionnaire(raw);
  }

  /** The decision-support queries whose results the conditions need, without duplicates. */
  get enableWhenQueries(): string[] {
    const conditions = [...this.questions.values()].flatMap(({ enableWhen }) => enableWhen ?? []);
    return [...new Set(conditions.flatMap((condition) => getEnableWhenQuery(condition) ?? []))];
  }

  hideQuestion(linkId: string): void {
    const question = this.questions.get(linkId);
    if (!question) throw new Error(`The questionnaire has no question ${linkId}`);
    question.hidden = true;
    question.required = false;
  }

  /** Gives every question a new sync id, so that no answers of other questionnaires match. */
  resetSyncIds(): void {
    for (const question of this.questions.values()) question.syncIds = [newId()];
  }
}
