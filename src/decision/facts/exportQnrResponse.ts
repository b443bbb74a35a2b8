import { DateTime } from 'luxon';
import {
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
import { lacksFileContent } from './fileContents';
import { QuestionnaireItemAccessor } from './questionnaireItemAccessor';
import { readOrSkip } from './readOrSkip';
import { Timer } from './timer';
import { transform } from './transform';

/** Returns the earlier response of this reference, if the device still has it. */
export type ReadResponse = (reference: string) => RawQuestionnaireResponse | undefined;

/**
 * Fills the response, in place, with the newest answers that the facts hold to its questions, and
 * brings its items into the order of the questionnaire. Facts do not hold the content of files, so
 * these answers are copied from the response that `readResponse` returns.
 */
export function exportQnrResponse(
  facts: Facts,
  questionnaire: RawQuestionnaire,
  response: RawQuestionnaireResponse,
  readResponse: ReadResponse = () => undefined,
) {
  const timer = new Timer().start();
  const accessor = new QuestionnaireItemAccessor({ qnr: questionnaire, response });

  const outcomes = [...accessor.questionItems.values()].flatMap(({ linkId, text }) => {
    const item = accessor.setLinkId(linkId).responseItem ?? accessor.buildEmptyResponseItem();
    accessor.setResponseItem(item);
    if (text) item.text = text;
    else delete item.text;
    return readOrSkip(`fact for question ${linkId}`, () =>
      prefill(item, accessor, facts, readResponse),
    );
  });
  response.item = arrange(questionnaire.item, accessor.responseItems);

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
  question: QuestionnaireItemAccessor,
  facts: Facts,
  readResponse: ReadResponse,
): 'filled' | 'expired' | undefined {
  const fact = facts
    .bySyncIds(question.getSyncIds(true))
    .setRequire(false)
    .notNull()
    .latest()
    .first();
  if (!fact) return undefined;

  const assertedAt = fact.assertedDateAsDate;
  // Checks the time windows for expiry and confirmation before changing the item, because a time
  // window with an unknown unit throws.
  const isExpired = isOlderThan(question.getQuestionExpiry(), question, fact);
  const needsConfirmation =
    !isExpired && isOlderThan(question.getConfirmationRequired(), question, fact);
  if (isExpired) {
    factsLogger.debug(`Expiring fact ${fact.hash}`);
    QuestionnaireResponse.setExpired(item, assertedAt);
    return 'expired';
  }
  const answers = [transform(fact.data, fact.qrCreatedDate ?? fact.assertedDate)].flat();
  const given = answers.some(lacksFileContent) ? findAnswers(fact, readResponse) : answers;
  if (!given) return undefined;
  item.answer = given.map((answer) => withCurrentDisplay(answer, question, question.linkId));
  if (needsConfirmation) QuestionnaireResponse.setConfirmationRequired(item, true);
  QuestionnaireResponse.setUpdatedAt(item, assertedAt);
  return 'filled';
}

/** Whether the fact is older than a time window from one of the question's extensions. */
function isOlderThan(
  timeWindow: RawQuantity | undefined,
  question: QuestionnaireItemAccessor,
  fact: Fact,
): boolean {
  const { value, unit } = timeWindow ?? {};
  if (!unit || !fact.assertedDateAsDate) return false;

  // For some boolean questions, only "yes" or only "no" expires or has to be confirmed again.
  const agingAnswer = question.getConfirmExpireIf();
  const { type, value: answer } = fact.data;
  if (type === 'Boolean' && agingAnswer !== undefined && agingAnswer !== answer) return false;

  return (
    DateTime.now()
      .minus({ [unit]: value })
      .valueOf() > fact.assertedDateAsDate.valueOf()
  );
}

/**
 * Gives a chosen option, also in the members of a composite answer, the display of today's option
 * with the same code. The stored display may be in another language. An option without a code keeps
 * its own display.
 */
function withCurrentDisplay(
  answer: RawAnswer,
  questions: QuestionnaireItemAccessor,
  linkId: string | undefined,
): RawAnswer {
  const { valueCoding: coding, item } = answer;
  const display = coding?.code && questions.getOptionDisplay(coding.code, linkId);
  return {
    ...answer,
    ...(display && { valueCoding: { ...coding, display } }),
    ...(item && { item: item.map((member) => withCurrentDisplays(member, questions)) }),
  };
}

function withCurrentDisplays(
  member: RawResponseItem,
  questions: QuestionnaireItemAccessor,
): RawResponseItem {
  // The link id of a member ends with the number of the repetition: "place.0".
  const linkId = member.linkId?.replace(/\.\d+$/, '');
  const answer = member.answer?.map((part) => withCurrentDisplay(part, questions, linkId));
  return answer ? { ...member, answer } : member;
}

function findAnswers({ questionnaireResponse, linkId }: Fact, readResponse: ReadResponse) {
  const response = readResponse(questionnaireResponse?.reference ?? '');
  return new QuestionnaireItemAccessor({ response, linkId }).getAnswer();
}

function arrange(
  questions: readonly RawQuestionnaireItem[] | undefined,
  items: ReadonlyMap<string, RawResponseItem>,
): RawResponseItem[] {
  return (questions ?? []).map((question) => {
    const item = items.get(question.linkId ?? '') ?? {};
    if (question.item) item.item = arrange(question.item, items);
    return item;
  });
}
