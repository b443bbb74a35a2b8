/*
 * Pairs the items of a questionnaire response with known questions and turns the answered ones
 * into facts. The key of the pairing is the hash that `sourceId` makes from the questionnaire
 * reference and the link id, so questions must have been given their ids in the same way. One
 * accessor serves as a cursor for the whole response.
 */
import type { RawQuestionnaireResponse } from '@/fhir';
import { Fact, type FactValue, type RawFact } from './fact';
import { factsLogger } from './factsLogger';
import { withoutFileContents } from './fileContents';
import { parse } from './parse';
import { type Question, sourceId } from './question';
import { QuestionnaireItemAccessor } from './questionnaireItemAccessor';
import { readOrSkip } from './readOrSkip';

/** A fact for each answered question of the response. */
export function importResponse(
  response: RawQuestionnaireResponse,
  questions: readonly Question[],
): Fact[] {
  const questionsById = new Map(questions.map((question) => [question.id, question]));
  const accessor = new QuestionnaireItemAccessor({ response });

  return [...accessor.responseItems.values()].flatMap(({ linkId }) => {
    // Moves the shared cursor and returns the same accessor, not a copy. `importItem` must finish
    // reading before the next step moves it again, which holds because it runs synchronously.
    const item = accessor.setLinkId(linkId);
    const id = sourceId(response.questionnaire, linkId);
    const question = questionsById.get(id);
    if (question) return readOrSkip(`answer to ${id}`, () => importItem(response, item, question));
    factsLogger.info(`No question found for ${id}`);
    return [];
  });
}

function importItem(
  response: RawQuestionnaireResponse,
  item: QuestionnaireItemAccessor,
  question: Question,
): Fact | undefined {
  const { questionType } = question;
  const answers = item.getAnswer();
  if (questionType === 'group' || questionType === 'display' || !answers) return undefined;

  // The date decides whether `parse` converts by question type, so the creation date goes before
  // the date of the last update.
  const date = item.getCreatedAt() ?? item.getAssertedAt();
  const parsed = parse(questionType, withoutFileContents(answers), date);
  // An array from `parse` holds unconverted answers and becomes the value itself.
  const { value, type, extension }: FactValue = Array.isArray(parsed)
    ? { value: parsed }
    : (parsed ?? {});
  // Only a missing value is dropped; answers such as `false` and 0 still become facts.
  if (value === null || value === undefined) return undefined;

  const record: RawFact = {
    source: question.id,
    subject: item.getPatient(),
    author: item.getAuthor(),
    basedOn: item.getBasedOn(),
    assertedDate: item.getAssertedAt(),
    importedDate: new Date().toISOString(),
    qrCreatedDate: item.getCreatedAt(),
    questionnaire: response.questionnaire,
    questionnaireResponse: { reference: `QuestionnaireResponse/${response.id}` },
    linkId: item.linkId,
    data: { value, type: type ?? questionType, extension },
  };
  return new Fact(record, question);
}
