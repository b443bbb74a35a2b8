import { DateTime } from 'luxon';
import {
  CODING_SYSTEM_SYNC_ID,
  CONFIRM_EXPIRE_IF_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  Extension,
  QUESTION_EXPIRATION_EXT_URL,
  QuestionnaireResponse,
  type RawAnswer,
  type RawQuantity,
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  type RawQuestionnaireResponse,
  type RawResponseItem,
} from '@/fhir';
import type { Fact } from './fact';
import type { Facts } from './facts';
import { factsLogger } from './factsLogger';
import { indexItems } from './indexItems';
import { readOrSkip } from './readOrSkip';
import { Timer } from './timer';
import { transform } from './transform';

type Items = Map<string, RawResponseItem>;

/**
 * Fills the response, in place, with the newest answers that the facts hold to its questions, and
 * brings its items into the order of the questionnaire.
 */
export function exportQnrResponse(
  facts: Facts,
  questionnaire: RawQuestionnaire,
  response: RawQuestionnaireResponse,
) {
  const timer = new Timer().start();
  const items: Items = indexItems(response.item);

  const outcomes = [...indexItems(questionnaire.item)].flatMap(([linkId, question]) => {
    const item = items.get(linkId) ?? { linkId: question.linkId };
    items.set(linkId, item);
    if (question.text) item.text = question.text;
    else delete item.text;
    return readOrSkip(`fact for question ${linkId}`, () => prefill(item, question, facts));
  });
  response.item = arrange(questionnaire.item, items);

  const count = (wanted: string) => outcomes.filter((outcome) => outcome === wanted).length;
  const stats = {
    numFilled: count('filled'),
    numExpired: count('expired'),
    runTime: timer.stop().ms() ?? 0,
    questionnaireResponseId: response.id,
  };
  factsLogger.info(
    { duration: stats.runTime * 1_000_000 },
    `exported ${stats.numFilled} facts to response ${response.id} in ${stats.runTime} ms`,
  );
  return { response, stats };
}

function prefill(
  item: RawResponseItem,
  question: RawQuestionnaireItem,
  facts: Facts,
): 'filled' | 'expired' | undefined {
  const fact = findNewestFact(question, facts);
  if (!fact) return undefined;

  const assertedAt = fact.assertedDateAsDate;
  // Both windows are tested before anything is written: an unknown unit throws.
  const isExpired = isOlderThan(QUESTION_EXPIRATION_EXT_URL, question, fact);
  const needsConfirmation =
    !isExpired && isOlderThan(CONFIRMATION_REQUIRED_EXT_URL, question, fact);
  if (isExpired) {
    factsLogger.debug(`Expiring fact ${fact.hash}`);
    QuestionnaireResponse.setExpired(item, assertedAt);
    return 'expired';
  }
  item.answer = writeAnswers(question, fact);
  if (needsConfirmation) QuestionnaireResponse.setConfirmationRequired(item, true);
  QuestionnaireResponse.setUpdatedAt(item, assertedAt);
  return 'filled';
}

function findNewestFact({ code }: RawQuestionnaireItem, facts: Facts): Fact | undefined {
  const syncIds = (code ?? []).filter(({ system }) => system === CODING_SYSTEM_SYNC_ID);
  return facts.bySyncIds(syncIds).setRequire(false).notNull().latest().first();
}

/** Whether the fact lies before the window that the question sets in one of its extensions. */
function isOlderThan(windowUrl: string, question: RawQuestionnaireItem, fact: Fact): boolean {
  const { value, unit } = Extension.getExtensionValue<RawQuantity>(question, windowUrl) ?? {};
  if (!unit || !fact.assertedDateAsDate) return false;

  // A question can let only one of its two answers grow old.
  const agingAnswer = Extension.getExtensionValue(question, CONFIRM_EXPIRE_IF_EXT_URL);
  const { type, value: answer } = fact.data;
  if (type === 'Boolean' && agingAnswer !== undefined && agingAnswer !== answer) return false;

  return (
    DateTime.now()
      .minus({ [unit]: value })
      .valueOf() > fact.assertedDateAsDate.valueOf()
  );
}

function writeAnswers(question: RawQuestionnaireItem, fact: Fact): RawAnswer[] {
  const answers = [transform(fact.data, fact.qrCreatedDate ?? fact.assertedDate)].flat();
  if (question.type !== 'choice' && question.type !== 'open-choice') return answers;

  return answers.map((answer) => {
    const coding = answer.valueCoding;
    if (!coding) return answer;
    const option = question.option?.find(({ valueCoding }) => valueCoding?.code === coding.code);
    const display = option?.valueCoding?.display ?? coding.display;
    return { ...answer, valueCoding: { ...coding, display } };
  });
}

function arrange(
  questions: readonly RawQuestionnaireItem[] | undefined,
  items: Items,
): RawResponseItem[] {
  return (questions ?? []).map((question) => {
    const item = items.get(question.linkId ?? '') ?? {};
    if (question.item) item.item = arrange(question.item, items);
    return item;
  });
}
