import { Questionnaire as FhirQuestionnaire, type RawQuestionnaire, type Resource } from '@/fhir';
import { newId } from '@/vocabulary';
import { QuestionItem } from '../model';
import { buildDependents } from './buildDependents';
import { getEnableWhenQuery } from './enableWhen';
import { migrateQuestionnaireSchema } from './questionnaireSchema';

/** A stored questionnaire made ready to be answered: brings it up to date in place. */
export class Questionnaire extends FhirQuestionnaire {
  /** The items at the top, which are its pages. */
  readonly groups: readonly QuestionItem[];
  /** The items at every depth by their link ids, parents before their members. */
  readonly questions: ReadonlyMap<string, QuestionItem>;
  /** By the link id of a question, those that its answer may show or hide. */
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

  /** The rules whose results the conditions of questions wait for, each once. */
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

  /** From now on no answer to another questionnaire fits its questions. */
  resetSyncIds(): void {
    for (const question of this.questions.values()) question.syncIds = [newId()];
  }
}
