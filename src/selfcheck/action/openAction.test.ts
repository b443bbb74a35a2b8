/*
 * Checks which events close the open action and empty its forms, and which leave both alone. Each
 * case starts from a store with an opened task and one answer, dispatches a single event and then
 * reads the task and the answer together. They must agree: an action that stays open with its
 * answers lost would fail, and so would answers that outlive their action.
 */
import { createMemoryHistory } from 'history';
import { expect, test } from 'vitest';
import { shellActions } from '@/core/appState';
import { formActions, selectFormValue } from '@/core/forms';
import { changeLocale, languageReducer } from '@/core/language';
import { type AppStore, configureStore, push } from '@/core/store';
import { Task } from '@/fhir';
import { QNR_FORM_MODEL } from '@/questionnaireScreens';
import { questionnaireResponseFormsReducer } from '@/questionnaireScreens/slice/questionnaireResponseForms';
import { setProvince } from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { actionFinished, actionOpened, openActionReducer, selectOpenAction } from './openAction';

/**
 * The `definitionUri` serves as the action's id when the reducer looks up whether it was completed
 * before.
 */
const task = new Task({ resourceType: 'Task', id: 'task', definitionUri: 'check' });
const answer = `${QNR_FORM_MODEL}.fever`;

function answerCheck(address: string): AppStore {
  const store = configureStore({
    history: createMemoryHistory({ initialEntries: [address] }),
    slices: {
      language: languageReducer,
      omv: covidAppReducer,
      questionnaireResponse: questionnaireResponseFormsReducer,
      openAction: openActionReducer,
    },
    sagas: [],
  });
  const planDefinition = { resourceType: 'PlanDefinition', id: 'plan' };
  // Opening reads the address from the store's location and empties the forms, so the answer has
  // to come after it.
  store.dispatch(actionOpened({ task, planDefinition, related: [], bundleId: 'bundle' }));
  store.dispatch(formActions.change(answer, true));
  return store;
}

// What counts as the same address is the path plus the incognito flag.
// `/action/check?from=/home&page=2` matches the start in both, whereas `?incognito=true` keeps the
// path but changes the flag.
test.each([
  { event: 'another page', action: push('/action/check?from=/home&page=2'), isOpen: true },
  { event: 'a new language', action: changeLocale('fr'), isOpen: true },
  { event: 'another region', action: setProvince('VM-BR'), isOpen: true },
  {
    event: 'an unsupported version',
    action: shellActions.setVersionSupported(false),
    isOpen: true,
  },
  { event: 'another address', action: push('/home'), isOpen: false },
  { event: 'another action', action: push('/action/other?from=/home'), isOpen: false },
  {
    event: 'a check for somebody else',
    action: push('/action/check?incognito=true'),
    isOpen: false,
  },
  { event: 'a successful submit', action: actionFinished(task), isOpen: false },
  { event: 'a sign-out', action: shellActions.userSignedOut(), isOpen: false },
])('after $event, the answers are still there: $isOpen', ({ action, isOpen }) => {
  const store = answerCheck('/action/check?from=/home');
  store.dispatch(action);
  // `toBe` asks for the very same task object, so a task that was rebuilt with equal contents
  // would fail.
  expect(selectOpenAction(store.getState())?.task).toBe(isOpen ? task : undefined);
  expect(selectFormValue(store.getState(), answer)).toBe(isOpen ? true : undefined);
});
