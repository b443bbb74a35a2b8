import { fromJS, is } from 'immutable';
import { AnswerConverter, buildNonEmptyAnswer } from '../answers';
import type { QuestionItem } from '../model';
import { buildEnableWhenAnswer } from './enableWhen';
import { holdsAnswer } from './holdsAnswer';
import { isEnabled } from './isEnabled';
import type { Questionnaire } from './questionnaire';
import { answersByLinkId, type ByLinkId, type StateOptions } from './questionnaireState';

type Answers = Map<QuestionItem, unknown>;

/**
 * Builds a few sets of answers that together meet every condition. Each question is answered in
 * at least one set, and each optional question is left open in at least one.
 */
export function buildEnableWhenAnswers(
  { questions }: Questionnaire,
  options: StateOptions = {},
): ByLinkId<unknown>[] {
  const items = [...questions.values()];
  const conditions = items
    .map((item) => meetConditions(item, questions))
    .reverse()
    .sort((a, b) => b.size - a.size);
  const choices = items.filter(holdsAnswer).flatMap(buildChoices);

  const sets: Answers[] = [];
  for (const answers of [...conditions, ...choices]) {
    const set = sets.find((other) => questionnaireCanContain(other, answers));
    if (!set) sets.push(answers);
    else for (const [question, answer] of answers) set.set(question, answer);
  }
  return sets.map((set) => answersByLinkId(complete(set, questions), options));
}

/** Returns the answers that are necessary to show the question. */
function meetConditions(
  { enableWhen = [], parent }: QuestionItem,
  questions: Questionnaire['questions'],
  answers: Answers = new Map(),
): Answers {
  if (parent) meetConditions(parent, questions, answers);
  for (const condition of enableWhen) {
    const asked = questions.get(condition.question ?? '');
    if (!asked || answers.has(asked)) continue;
    answers.set(asked, AnswerConverter.allFromFhir(asked, buildEnableWhenAnswer(condition, asked)));
    meetConditions(asked, questions, answers);
  }
  return answers;
}

function buildChoices(question: QuestionItem): Answers[] {
  const isYesOrNo = question.type === 'boolean' && !question.repeats;
  const answers = isYesOrNo ? [true, false] : [buildNonEmptyAnswer(question)];
  if (!question.required) answers.push(undefined);
  return answers.map((answer) => new Map([[question, answer]]));
}

function questionnaireCanContain(set: Answers, answers: Answers): boolean {
  return [...answers].every(
    ([question, answer]) => !set.has(question) || is(fromJS(set.get(question)), fromJS(answer)),
  );
}

/**
 * Adds sample answers to `set` for all other questions that are shown with the answers in `set`.
 */
function complete(set: Answers, questions: Questionnaire['questions']): Answers {
  for (const question of questions.values()) {
    if (!holdsAnswer(question) || set.has(question)) continue;
    if (isEnabled(question, { questions, answers: answersByLinkId(set, {}) })) {
      set.set(question, buildNonEmptyAnswer(question));
    }
  }
  return set;
}
