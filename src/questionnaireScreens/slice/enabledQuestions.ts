import { createSelector } from 'reselect';
import { isEnabled, type Questionnaire, type QuestionnaireState } from '@/questionnaire/engine';
import type { QuestionItem } from '@/questionnaire/model';
import { perForm } from './perForm';
import { selectQuestionnaire, selectQuestionShapedState } from './qnrSelectors';

type LinkIds = ReadonlySet<string>;
type Known = { questionnaire: Questionnaire; state: QuestionnaireState; enabled: LinkIds };

const nothing: LinkIds = new Set();

/**
 * Selects the link ids of the questions whose conditions are met. The result is the same Set until
 * a question is enabled or disabled.
 */
export const selectEnabledQuestions = perForm((form) => {
  let known: Known | undefined;
  return createSelector(
    [selectQuestionnaire(form), selectQuestionShapedState(form)],
    (questionnaire, state) => {
      if (!questionnaire) return nothing;
      const enabled = update(known, questionnaire, state);
      known = { questionnaire, state, enabled };
      return enabled;
    },
  );
});

function update(
  known: Known | undefined,
  questionnaire: Questionnaire,
  state: QuestionnaireState,
): LinkIds {
  const isSame =
    known?.questionnaire === questionnaire && known.state.dslResults === state.dslResults;
  const before = isSame ? known.enabled : nothing;
  const asked = isSame
    ? influenced(questionnaire, known.state, state)
    : questionnaire.questions.values();

  const changed = [...asked].filter(
    (question) => isEnabled(question, state) !== before.has(question.linkId),
  );
  if (changed.length === 0) return before;
  const enabled = new Set(before);
  for (const { linkId } of changed) {
    if (!enabled.delete(linkId)) enabled.add(linkId);
  }
  return enabled;
}

/**
 * The questions whose conditions depend on a changed answer. Checking only these keeps typing fast
 * on long pages.
 */
function influenced(
  { dependents }: Questionnaire,
  before: QuestionnaireState,
  now: QuestionnaireState,
): Set<QuestionItem> {
  const changed = [...dependents].filter(
    ([linkId]) => before.answers.get(linkId) !== now.answers.get(linkId),
  );
  return new Set(changed.flatMap(([, questions]) => questions));
}
