import { fireEvent, screen } from '@testing-library/react';
import { flushPendingChanges } from '@/core/forms';
import { useAppSelector, useAppStore } from '@/core/store';
import type { RawAnswer, RawQuestionnaireItem, RawResponseItem } from '@/fhir';
import { buildQuestionnaireResponse, Questionnaire } from '@/questionnaire/engine';
import {
  QNR_FORM_MODEL,
  type QuestionnaireViewProps,
  selectQuestionShapedState,
  withQuestionnaireSlices,
} from '@/questionnaireScreens';
import { PagedQuestionnaire } from '@/questionnaireScreens/paged/PagedQuestionnaire';
import { SinglePageQuestionnaire } from '@/questionnaireScreens/singlePage/SinglePageQuestionnaire';
import { selectCurrentPage } from '@/questionnaireScreens/slice/pageSelectors';
import { WizardQuestionnaire } from '@/questionnaireScreens/wizard/WizardQuestionnaire';
import { QuestionnaireForm } from '@/workflows/questionnaireForm/QuestionnaireForm';
import { renderScreen } from './renderScreen';

export const presentations = ['singlePage', 'wizard', 'paged', 'form'] as const;

type Answers = Record<string, RawAnswer[]>;

type Options = Parameters<typeof renderScreen>[1] & {
  presentation?: (typeof presentations)[number];
  /** Answers that the response already has, by link id. */
  stored?: Answers;
  /** Only the presentations `singlePage` and `paged` can be read-only. */
  readOnly?: boolean;
  /** Whether `items` are the pages of the questionnaire, not the questions of a single page. */
  arePages?: boolean;
};

/**
 * Renders questions in one of the app's questionnaire views. The returned `submit` clicks the
 * Submit button and returns the answers by link id, or "refused" if the view did not submit them.
 */
export async function answerQuestions(items: RawQuestionnaireItem[], options: Options = {}) {
  const {
    presentation = 'singlePage',
    stored = {},
    readOnly,
    arePages,
    ...screenOptions
  } = options;
  const questionnaire = new Questionnaire({
    resourceType: 'Questionnaire',
    item: structuredClone(arePages ? items : [{ linkId: 'page', type: 'group', item: items }]),
  });
  const item = Object.entries(stored).map(([linkId, answer]) => ({ linkId, answer }));
  const view: QuestionnaireViewProps = {
    questionnaire,
    form: QNR_FORM_MODEL,
    response: {
      resourceType: 'QuestionnaireResponse',
      id: 'r1',
      subject: { reference: 'Patient/p1' },
      item,
    },
  };
  let submitted: Answers | 'refused' = 'refused';

  const View = withQuestionnaireSlices(() => {
    const store = useAppStore();
    const page = useAppSelector(selectCurrentPage());
    const submit = () => {
      flushPendingChanges();
      const state = selectQuestionShapedState(view.form)(store.getState());
      submitted = answersOf(buildQuestionnaireResponse(questionnaire, state).item);
    };
    switch (presentation) {
      case 'singlePage':
        return <SinglePageQuestionnaire {...view} readOnly={readOnly} handleSubmit={submit} />;
      case 'wizard':
        return <WizardQuestionnaire {...view} handleSubmit={submit} />;
      case 'form':
        return <QuestionnaireForm {...view} onSubmit={submit} />;
      case 'paged':
        return (
          <PagedQuestionnaire
            {...view}
            readOnly={readOnly}
            currentPage={page}
            handleAutoSave={() => {}}
            openSubmitModal={submit}
          >
            Review
          </PagedQuestionnaire>
        );
    }
  });

  return {
    ...(await renderScreen(<View />, screenOptions)),
    submit: () => {
      submitted = 'refused';
      // While a page is invalid, the paged view renders no Submit button.
      const button = screen.queryByRole('button', { name: /^(Submit|Soumettre)$/ });
      if (button) fireEvent.click(button);
      return submitted as Answers | 'refused';
    },
  };
}

function answersOf(items: RawResponseItem[] | null = []): Answers {
  const answers: Answers = {};
  for (const { linkId = '', answer, item } of items ?? []) {
    if (answer) answers[linkId] = answer;
    Object.assign(answers, answersOf(item));
  }
  return answers;
}
