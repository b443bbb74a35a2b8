import { get } from 'immutable';
import { isUnanswered } from '@/questionnaire/answers';
import type { QuestionnaireState } from '@/questionnaire/engine';
import type { AnswerMetadata, QuestionItem } from '@/questionnaire/model';
import { getErrors } from '@/questionnaire/validators';

/** How far a page, which is one of the questionnaire's groups, is answered. */
export type PageValidity = {
  hasAnswers: boolean;
  /** Counted from 0. */
  pageNumber: number;
  /** The questions that are shown and lack a valid answer, in their order. */
  errorQuestions: readonly QuestionItem[];
  attachmentLoading: boolean;
};

export function checkPage(
  page: QuestionItem,
  pageNumber: number,
  { answers, metadata }: QuestionnaireState,
  enabled: ReadonlySet<string>,
): PageValidity {
  const judgements = questionsOf(page).map((question) =>
    judge(question, answers.get(question.linkId), metadata?.get(question.linkId)),
  );
  return {
    hasAnswers: judgements.some(({ hasAnswer }) => hasAnswer),
    pageNumber,
    errorQuestions: judgements
      .filter(({ question, hasErrors }) => hasErrors && enabled.has(question.linkId))
      .map(({ question }) => question),
    attachmentLoading: judgements.some(({ isUploading }) => isUploading),
  };
}

const questionsByPage = new WeakMap<QuestionItem, readonly QuestionItem[]>();

/** The questions of a page that a person can answer. */
function questionsOf(page: QuestionItem): readonly QuestionItem[] {
  const known = questionsByPage.get(page);
  if (known) return known;
  const questions: QuestionItem[] = [];
  page.forEachWithoutRepeatingCompositeChildren((question) => {
    if (!question.hidden && question.type !== 'group') questions.push(question);
  });
  questionsByPage.set(page, questions);
  return questions;
}

type Judgement = {
  question: QuestionItem;
  answer: unknown;
  metadata: AnswerMetadata | undefined;
  hasAnswer: boolean;
  hasErrors: boolean;
  isUploading: boolean;
};

// Caches the last result for each question, so that a change validates only the changed answer.
const judgements = new WeakMap<QuestionItem, Judgement>();

function judge(
  question: QuestionItem,
  answer: unknown,
  metadata: AnswerMetadata | undefined,
): Judgement {
  const known = judgements.get(question);
  if (known && known.answer === answer && known.metadata === metadata) return known;
  const judgement = {
    question,
    answer,
    metadata,
    hasAnswer: !isUnanswered(question, answer),
    hasErrors: getErrors(question, answer, metadata) !== null,
    isUploading: Boolean(isObject(answer) && get(answer, 'uploading', false)),
  };
  judgements.set(question, judgement);
  return judgement;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
