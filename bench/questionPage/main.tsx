import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { createFormReducer, escapeKey, Form } from '../../src/core/forms';
import { FormInput, questionInputProps } from '../../src/inputs';
import { buildState, Questionnaire } from '../../src/questionnaire/engine';
import type { QuestionItem } from '../../src/questionnaire/model';
import { createKitTheme, KitThemeProvider, MarkdownRenderer, velmoraTheme } from '../../src/ui';
import { buildQuestionnaire } from './buildQuestionnaire';

const theme = createKitTheme(velmoraTheme);

const Question = ({ question }: { question: QuestionItem }) => (
  <div>
    <div id={`${question.linkId}-text`}>
      <MarkdownRenderer source={question.text ?? ''} />
    </div>
    <FormInput
      {...questionInputProps(question)}
      model={`.${escapeKey(question.linkId)}`}
      linkId={question.linkId}
      labelId={`${question.linkId}-text`}
    />
  </div>
);

function QuestionPage() {
  const [{ store, questionnaire }] = useState(openQuestionnaire);
  return (
    <Provider store={store}>
      <Form model="answers">
        {questionnaire.groups[0]?.item?.map((question) => (
          <Question key={question.linkId} question={question} />
        ))}
      </Form>
    </Provider>
  );
}

function openQuestionnaire() {
  const questionnaire = Questionnaire.fromFhir(buildQuestionnaire());
  const { answers } = buildState(questionnaire.questions, null, { persistent: true });
  const store = createStore(combineReducers({ answers: createFormReducer('answers', answers) }));
  return { store, questionnaire };
}

/** The app runs already when a page of questions opens. */
function App() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <IntlProvider locale="en">
      <KitThemeProvider theme={theme}>
        {isOpen ? (
          <QuestionPage />
        ) : (
          <button type="button" onClick={() => setIsOpen(true)}>
            Open
          </button>
        )}
      </KitThemeProvider>
    </IntlProvider>
  );
}

createRoot(document.querySelector('#app') as HTMLElement).render(<App />);
