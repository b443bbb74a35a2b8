/*
 * Mounts one large generated questionnaire on a page of its own, with the app's reducers, theme
 * and questionnaire screen around it. The store and theme are created once when the module loads,
 * and the questionnaire only when the button has been clicked. Answers go to the store's slices,
 * and submitting does nothing.
 */
import { createMemoryHistory } from 'history';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { MemoryRouter } from 'react-router';
import { shellSliceReducers } from '@/core/appState';
import { languageReducer } from '@/core/language';
import { requestsReducer } from '@/core/requests';
import { configureStore } from '@/core/store';
import { Questionnaire } from '@/questionnaire/engine';
import { SinglePageQuestionnaire } from '@/questionnaireScreens/singlePage/SinglePageQuestionnaire';
import { qnrReducer } from '@/questionnaireScreens/slice/qnrReducer';
import {
  QNR_FORM_MODEL,
  questionnaireResponseFormsReducer,
} from '@/questionnaireScreens/slice/questionnaireResponseForms';
import { createKitTheme, KitThemeProvider, velmoraTheme } from '@/ui';
import { buildQuestionnaire } from './buildQuestionnaire';

const theme = createKitTheme(velmoraTheme);

/**
 * No saga is handed over here. The memory history leaves the address bar alone, and it is separate
 * from the history that `MemoryRouter` makes for itself, so moving in one does not move the other.
 */
const store = configureStore({
  history: createMemoryHistory(),
  slices: {
    ...shellSliceReducers,
    language: languageReducer,
    'app/api': requestsReducer,
    qnr: qnrReducer,
    questionnaireResponse: questionnaireResponseFormsReducer,
  },
  sagas: [],
});

function QuestionPage() {
  // The function runs at the first render only. Building and converting the questions therefore
  // counts as work after the click, and later renders get the same object.
  const [questionnaire] = useState(() => Questionnaire.fromFhir(buildQuestionnaire()));
  return (
    <SinglePageQuestionnaire
      questionnaire={questionnaire}
      form={QNR_FORM_MODEL}
      response={{ resourceType: 'QuestionnaireResponse', id: 'response', status: 'in-progress' }}
      handleSubmit={() => {}}
    />
  );
}

/**
 * Renders the questions only after a click, because in the app, too, people open a questionnaire
 * when the app is already running.
 */
function App() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Provider store={store}>
      <IntlProvider locale="en">
        <KitThemeProvider theme={theme}>
          <MemoryRouter>
            {isOpen ? (
              <QuestionPage />
            ) : (
              <button type="button" onClick={() => setIsOpen(true)}>
                Open
              </button>
            )}
          </MemoryRouter>
        </KitThemeProvider>
      </IntlProvider>
    </Provider>
  );
}

createRoot(document.querySelector('#app') as HTMLElement).render(<App />);
