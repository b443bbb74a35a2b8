import type { RawEnableWhen } from '@/fhir';
import {
  expectedAnswer,
  getAnswerForEnableWhen,
  getEnableWhenQuery,
  matchEnableWhen,
} from './enableWhen';
import type { QuestionnaireState } from './questionnaireState';

type Conditional = {
  readonly linkId: string;
  readonly enableWhen?: readonly RawEnableWhen[];
  readonly parent?: Conditional;
};
type State = Omit<QuestionnaireState, 'metadata'>;
/**
 * The questions evaluated so far, and whether each is enabled. To end cycles, a question counts as
 * disabled while it is being evaluated.
 */
type Known = Map<Conditional, boolean>;

/**
 * A question is enabled if it has no conditions or if at least one of them is met. The groups
 * around it must also be enabled.
 */
export function isEnabled(question: Conditional, state: State): boolean {
  return decide(question, state, new Map());
}

function decide(question: Conditional, state: State, known: Known): boolean {
  const earlier = known.get(question);
  if (earlier !== undefined) return earlier;
  known.set(question, false);
  const { enableWhen, parent } = question;
  const result =
    (!parent || decide(parent, state, known)) &&
    (!enableWhen?.length || meetsCondition(question, state, known));
  known.set(question, result);
  return result;
}

function meetsCondition(
  { linkId, enableWhen = [] }: Conditional,
  state: State,
  known: Known,
): boolean {
  const isAsked = (other: string) => {
    const question = state.questions.get(other);
    return question !== undefined && decide(question, state, known);
  };

  for (const condition of enableWhen) {
    const query = getEnableWhenQuery(condition);
    // While `dslResults` is missing, a condition with a query is not met, and the conditions after
    // it are not checked.
    if (query !== undefined && !state.dslResults) return false;
    const { question = '' } = condition;
    const holds =
      query === undefined
        ? (question === linkId || isAsked(question)) &&
          matchEnableWhen(condition, getAnswerForEnableWhen(condition, state))
        : isExpected(condition, state.dslResults?.get(query));
    if (holds) return true;
  }
  return false;
}

function isExpected(condition: RawEnableWhen, result: unknown): boolean {
  const [, answer] = expectedAnswer(condition) ?? [];
  return answer !== undefined && answer === result;
}
