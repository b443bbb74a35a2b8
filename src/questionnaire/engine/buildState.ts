import {
  ANSWER_CONFIRMATION_REQUIRED_EXT_URL,
  ANSWER_EXPIRED_EXT_URL,
  ANSWER_UPDATED_AT_EXT_URL,
  Extension,
  type RawAnswer,
  type RawQuestionnaireResponse,
  type RawResponseItem,
} from '@/fhir';
import { logger } from '@/vocabulary';
import { AnswerConverter, buildInitialAnswer } from '../answers';
import type { AnswerMetadata, QuestionItem } from '../model';
import { holdsAnswer } from './holdsAnswer';
import {
  answersByLinkId,
  byLinkId,
  type QuestionnaireState,
  type StateOptions,
} from './questionnaireState';

type Options = StateOptions & {
  dslResults?: ReadonlyMap<string, unknown>;
  readAnswers?: (question: QuestionItem, answers: RawAnswer[] | null | undefined) => unknown;
};

/**
 * Converts a response to the form's state. Unanswered questions get their initial answers. So do
 * those whose stored answer the input cannot show today.
 */
export function buildState(
  questions: ReadonlyMap<string, QuestionItem>,
  response: RawQuestionnaireResponse | null | undefined,
  { dslResults, readAnswers = AnswerConverter.shownFromFhir, ...options }: Options = {},
): QuestionnaireState {
  const answers = new Map<QuestionItem, unknown>();
  const metadata = new Map<string, AnswerMetadata>();
  const asked = withoutMembers([...questions.values()].filter(holdsAnswer));

  /** Returns whether there is an answer. One that cannot be read is skipped, the others are kept. */
  const setAnswer = (question: QuestionItem, read: () => unknown): boolean => {
    try {
      const answer = read();
      // Immutable.js maps are slow to fill, and most questions are unanswered at first.
      if (answer === undefined) return false;
      answers.set(question, answer);
      return true;
    } catch (error) {
      logger.warn(error, `Failed to set ${question.inputType} answer`);
      return false;
    }
  };

  for (const item of allItems(response?.item)) {
    const question = asked.get(item.linkId ?? '');
    if (!question) continue;
    const stored = storedAnswers(question, item);
    // Without its answer, the time of a skipped answer would mean that the person has removed it.
    const isKept = !stored?.length || setAnswer(question, () => readAnswers(question, stored));
    if (isKept && item.extension?.length) metadata.set(question.linkId, readMetadata(item));
  }
  for (const question of asked.values()) {
    if (!answers.has(question)) setAnswer(question, () => buildInitialAnswer(question));
  }
  return {
    questions,
    answers: answersByLinkId(answers, options),
    metadata: byLinkId(metadata, options),
    dslResults,
  };
}

/** Removes the members of composite questions: their answers are inside the composite answer. */
function withoutMembers(questions: readonly QuestionItem[]): Map<string, QuestionItem> {
  const members = questions
    .filter(({ inputType }) => inputType === 'question')
    .flatMap(({ item }) => item ?? []);
  const asked = new Map(questions.map((question) => [question.linkId, question]));
  for (const { linkId } of members) asked.delete(linkId);
  return asked;
}

/** Returns the items at every depth, nested ones before their parent. */
export function allItems(items: readonly RawResponseItem[] | null | undefined): RawResponseItem[] {
  return items?.flatMap((item) => [...allItems(item.item), item]) ?? [];
}

/** Some responses have the members of a composite answer in `item` instead of `answer`. */
function storedAnswers(
  { type, repeats }: QuestionItem,
  { answer, item }: RawResponseItem,
): RawAnswer[] | null | undefined {
  if (answer?.length || !item || type !== 'question' || repeats) return answer;
  return [{ item: item.map((member) => ({ ...member, linkId: `${member.linkId}.0` })) }];
}

function readMetadata(item: RawResponseItem): AnswerMetadata {
  return {
    updatedAt: Extension.getExtensionValue(item, ANSWER_UPDATED_AT_EXT_URL),
    expiredAt: Extension.getExtensionValue(item, ANSWER_EXPIRED_EXT_URL),
    confirmationRequired: Extension.getExtensionValue(item, ANSWER_CONFIRMATION_REQUIRED_EXT_URL),
  };
}
