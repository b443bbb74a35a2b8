/*
 * Builds a Redux store from the questionnaire slices and draws the single-page view on it inside
 * the kit's wrapper. The store, questionnaire and response are created once per call and reused by
 * later draws, so state survives a change of props. The returned store lets a caller read or
 * dispatch beside the view.
 */
import { createMemoryHistory } from 'history';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { shellSliceReducers } from '@/core/appState';
import { languageReducer } from '@/core/language';
import { requestsReducer } from '@/core/requests';
import { configureStore } from '@/core/store';
import type { RawQuestionnaire, RawResponseItem } from '@/fhir';
import { Questionnaire } from '@/questionnaire/engine';
import { SinglePageQuestionnaire } from '@/questionnaireScreens/singlePage/SinglePageQuestionnaire';
import { qnrReducer } from '@/questionnaireScreens/slice/qnrReducer';
import {
  QNR_FORM_MODEL,
  questionnaireResponseFormsReducer,
} from '@/questionnaireScreens/slice/questionnaireResponseForms';
import { renderInKit } from './renderInKit';

/**
 * With no sagas registered, dispatched actions reach the reducers but start no saga.
 */
export const createScreensStore = () =>
  configureStore({
    history: createMemoryHistory(),
    slices: {
      ...shellSliceReducers,
      'app/api': requestsReducer,
      language: languageReducer,
      qnr: qnrReducer,
      questionnaireResponse: questionnaireResponseFormsReducer,
    },
    sagas: [],
  });

type View = Partial<ComponentProps<typeof SinglePageQuestionnaire>> & {
  /** Answers that the response already has. */
  answers?: RawResponseItem[];
};

/** Renders a questionnaire on one page. The returned `change` renders it again with other props. */
export function openSinglePage(resource: RawQuestionnaire, { answers: item, ...view }: View = {}) {
  const store = createScreensStore();
  const shared = {
    questionnaire: new Questionnaire({ resourceType: 'Questionnaire', ...resource }),
    response: { resourceType: 'QuestionnaireResponse', id: 'r1', item },
    form: QNR_FORM_MODEL,
    handleSubmit: () => {},
  };
  // Later spreads win, and `changes` are laid over the first `view`, not over earlier changes:
  // after `change({ readOnly: true })`, `change({})` drops `readOnly` again.
  const draw = (changes: View) => (
    <Provider store={store}>
      <SinglePageQuestionnaire {...shared} {...view} {...changes} />
    </Provider>
  );
  const { rerender } = renderInKit(draw({}));
  return { store, change: (changes: View) => rerender(draw(changes)) };
}
