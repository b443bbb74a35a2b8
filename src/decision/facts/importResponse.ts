import type { RawQuestionnaireResponse, RawResponseItem } from '@/fhir';
import { Fact, type FactValue, type RawFact } from './fact';
import { factsLogger } from './factsLogger';
import { indexItems } from './indexItems';
import { parse } from './parse';
import { type Question, sourceId } from './question';
import { readOrSkip } from './readOrSkip';

/** A fact for each answered question of the response. */
export function importResponse(
  response: RawQuestionnaireResponse,
  questions: readonly Question[],
): Fact[] {
  const questionsById = new Map(questions.map((question) => [question.id, question]));

  return [...indexItems(response.item).values()].flatMap((item) => {
    const id = sourceId(response.questionnaire, item.linkId);
    const question = questionsById.get(id);
    if (question) return readOrSkip(`answer to ${id}`, () => importItem(response, item, question));
    factsLogger.info(`No question found for ${id}`);
    return [];
  });
}

function importItem(
  response: RawQuestionnaireResponse,
  item: RawResponseItem,
  question: Question,
): Fact | undefined {
  const { questionType } = question;
  if (questionType === 'group' || questionType === 'display') return undefined;

  const { created, lastUpdated } = response.meta ?? {};
  const parsed = parse(questionType, item.answer, created ?? lastUpdated);
  const { value, type, extension }: FactValue = Array.isArray(parsed)
    ? { value: parsed }
    : (parsed ?? {});
  if (value === null || value === undefined) return undefined;

  const record: RawFact = {
    source: question.id,
    subject: response.subject,
    author: response.author,
    basedOn: response.basedOn?.[0],
    assertedDate: lastUpdated,
    importedDate: new Date().toISOString(),
    qrCreatedDate: created,
    questionnaire: response.questionnaire,
    questionnaireResponse: { reference: `QuestionnaireResponse/${response.id}` },
    linkId: item.linkId,
    data: { value, type: type ?? questionType, extension },
  };
  return new Fact(record, question);
}
