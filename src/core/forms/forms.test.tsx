/*
 * Tests the form reducer alone on a Redux store, then form controls connected to such a store, and
 * finally a local form that is submitted. The reducer tests dispatch actions and read the result
 * back through selectors. The field tests run on fake timers, because typed text stays outside the
 * store until the debounce ends or something else forces the write. They therefore compare two
 * places: the input's value and the stored value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Map as ImmutableMap, isMap } from 'immutable';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  type BoundInputProps,
  Control,
  createFormReducer,
  escapeKey,
  Fieldset,
  Form,
  flushPendingChanges,
  formActions,
  joinPath,
  LocalForm,
  selectFieldState,
  selectFormValue,
  useFieldErrors,
} from './index';

const model = 'visit.forms.answers';

/**
 * The nesting of the reducers repeats the segments of `model`, because the selectors find the form
 * by walking that path from the root state. The default is an immutable map; tests that pass a
 * plain object get plain objects back.
 */
function createAnswersStore(answers: unknown = ImmutableMap()) {
  const answersReducer = createFormReducer(model, answers);
  return createStore(
    combineReducers({
      visit: combineReducers({ forms: combineReducers({ answers: answersReducer }) }),
    }),
  );
}

/**
 * Every render of a `TextField` appends its label here. The array is shared by the whole file, so
 * a test that reads it has to empty it first.
 */
const rendered: string[] = [];

/**
 * The default of '' keeps the input controlled while the store has no value for the field.
 */
function TextField({
  value = '',
  onChange,
  onBlur,
  label,
}: BoundInputProps<string> & { label: string }) {
  rendered.push(label);
  return <input aria-label={label} value={value} onChange={onChange} onBlur={onBlur} />;
}

function Errors({ of }: { of: string }) {
  return <p role="alert">{useFieldErrors(of).join(' ')}</p>;
}

/**
 * Fails for every falsy value, so an untouched field and an emptied one are both invalid.
 */
const required = { required: (value: unknown) => Boolean(value) };

/**
 * Enters the whole text as one change event, so each call starts the debounce once.
 */
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });

describe('form values', () => {
  test('the form reducer accepts keys with dots, and refuses keys such as "__proto__"', () => {
    const store = createAnswersStore();
    // `joinPath` keeps "1.2" together as one key. Written straight into a template string, it
    // would be read as key "1" holding key "2".
    store.dispatch(formActions.change(joinPath(model, '1.2', 'line1'), '12 Harbour Road'));
    store.dispatch(formActions.change(`${model}.__proto__.isAdmin`, true));

    const value = selectFormValue(store.getState(), model);
    // `isMap(value) &&` makes the comparison fail with false if the change turned the immutable
    // map into a plain object.
    expect(isMap(value) && value.toJS()).toEqual({ '1.2': { line1: '12 Harbour Road' } });
    expect(selectFormValue(store.getState(), `${model}.${escapeKey('1.2')}.line1`)).toBe(
      '12 Harbour Road',
    );
    // Plain objects inherit `constructor`, so undefined shows that the lookup does not return
    // inherited members.
    expect(selectFormValue(store.getState(), `${model}.constructor`)).toBeUndefined();
  });

  test('the form reducer merges, filters, resets and loads the values of a form', () => {
    const store = createAnswersStore({ fever: null });
    const value = () => selectFormValue(store.getState(), model);
    const isPristine = () => selectFieldState(store.getState(), model)?.pristine;

    // A silent change stores the value but leaves the form pristine, unlike the merge below.
    store.dispatch(formActions.change(`${model}.fever`, false, { silent: true }));
    expect([value(), isPristine()]).toEqual([{ fever: false }, true]);
    store.dispatch(formActions.merge(model, { cough: true, rash: true }));
    expect([value(), isPristine()]).toEqual([{ fever: false, cough: true, rash: true }, false]);
    store.dispatch(formActions.filter(model, (_, key) => key !== 'rash'));
    expect(value()).toEqual({ fever: false, cough: true });
    store.dispatch(formActions.reset(model));
    expect([value(), isPristine()]).toEqual([{ fever: null }, true]);
    // Loading also replaces the value that a reset returns to: after the change to false, the
    // reset gives true, not the initial null.
    store.dispatch(formActions.load(model, { fever: true }));
    store.dispatch(formActions.change(`${model}.fever`, false));
    store.dispatch(formActions.reset(model));
    expect(value()).toEqual({ fever: true });
  });

  test('the form reducer clears the errors of a field when its value changes', () => {
    const store = createAnswersStore({ fever: null, cough: null });
    const errors = (key: string) => selectFieldState(store.getState(), `${model}.${key}`)?.errors;

    store.dispatch(formActions.setErrors(model, { fever: ['required'], cough: ['required'] }));
    store.dispatch(formActions.change(`${model}.fever`, true));
    expect([errors('fever'), errors('cough')]).toEqual([[], ['required']]);
  });
});

describe('form fields', () => {
  beforeEach(() => {
    vi.useFakeTimers();
    // Empties the array in place, because `TextField` keeps pushing to this same array.
    rendered.length = 0;
  });
  afterEach(() => vi.useRealTimers());

  // Models that start with a dot are relative to the enclosing form or fieldset, so the city is
  // stored at "visit.forms.answers.address.city". The returned `value` appends its argument to
  // `model`, so its paths need the leading dot too.
  function renderAnswers() {
    const store = createAnswersStore();
    const view = render(
      <Provider store={store}>
        <Form model={model}>
          <Control model=".name" component={TextField} label="Name" debounce={300} />
          <Fieldset model=".address">
            <Control model=".city" component={TextField} label="City" debounce={300} />
          </Fieldset>
        </Form>
      </Provider>,
    );
    return {
      view,
      value: (path: string) => selectFormValue(store.getState(), model + path),
      store,
    };
  }

  test('Control shows typed text at once and stores it after the debounce', () => {
    const { value } = renderAnswers();
    type('City', 'Port');
    expect(screen.getByLabelText('City')).toHaveProperty('value', 'Port');
    expect(value('.address.city')).toBeUndefined();
    act(() => vi.advanceTimersByTime(300));
    expect(value('.address.city')).toBe('Port');
  });

  test.each([
    ['on blur', () => fireEvent.blur(screen.getByLabelText('Name'))],
    ['on unmount', (unmount: () => void) => unmount()],
    ['in flushPendingChanges', () => act(flushPendingChanges)],
  ])('Control stores the typed text %s, before the debounce ends', (_, leave) => {
    // No timer is advanced in this test, so the text can reach the store only through `leave`.
    const { view, value } = renderAnswers();
    type('Name', 'Amina');
    leave(view.unmount);
    expect(value('.name')).toBe('Amina');
  });

  test.each([
    { ends: 'with a click', end: () => fireEvent.click(document.body) },
    { ends: 'without a click', end: () => fireEvent.pointerUp(document.body) },
    { ends: 'without pointerup', end: () => fireEvent.keyDown(document.body) },
  ])('Control stores typed text only after a pointer press ends $ends', ({ end }) => {
    const { value } = renderAnswers();
    type('Name', 'Amina');
    // The press starts before the blur, as when a user presses a button while the field has the
    // focus.
    fireEvent.pointerDown(document.body);
    fireEvent.blur(screen.getByLabelText('Name'));
    // 1000 ms is well past the debounce of 300 ms, so by now both the blur and the timer have
    // tried to write, and the held pointer has kept both back.
    act(() => vi.advanceTimersByTime(1000));
    expect(value('.name')).toBeUndefined();
    end();
    // The write may follow the end of the press with a short delay, so it gets 400 ms.
    act(() => vi.advanceTimersByTime(400));
    expect(value('.name')).toBe('Amina');
  });

  test('Control replaces typed text with a value that the store receives during the debounce', () => {
    const { store, value } = renderAnswers();
    // "Ami" is typed over a stored undefined. Once the store holds "Zoé", that remembered value no
    // longer matches, so the input shows "Zoé" and the delayed write drops "Ami" instead of
    // overwriting it.
    type('Name', 'Ami');
    act(() => {
      store.dispatch(formActions.change(`${model}.name`, 'Zoé'));
    });
    expect(screen.getByLabelText('Name')).toHaveProperty('value', 'Zoé');
    act(() => vi.advanceTimersByTime(300));
    expect(value('.name')).toBe('Zoé');
  });

  test('a change in one Control re-renders no other Control', () => {
    renderAnswers();
    // Discards the labels of the first render, in which both fields appear.
    rendered.length = 0;
    type('Name', 'A');
    act(() => vi.advanceTimersByTime(300));
    // A set, because the number of renders of the changed field does not matter, only that "City"
    // is absent.
    expect(new Set(rendered)).toEqual(new Set(['Name']));
  });
});

test('submitting a form validates it, reports invalid fields, and includes text typed just before', () => {
  const onSubmit = vi.fn();
  const onSubmitFailed = vi.fn();
  // Receives the value of the whole form, so its failure is reported at "contact" rather than at
  // "contact.mail".
  const agree = { agree: (value: unknown) => (value as { mail: string }).mail !== 'no' };
  render(
    <LocalForm
      name="contact"
      validators={agree}
      onSubmit={onSubmit}
      onSubmitFailed={onSubmitFailed}
    >
      <Errors of="" />
      <Control
        model=".mail"
        component={TextField}
        label="Mail"
        validators={required}
        debounce={300}
      />
      <button type="submit">Send</button>
    </LocalForm>,
  );
  const send = () => fireEvent.click(screen.getByRole('button'));

  send();
  // A missing mail is not "no", so `agree` passes and only the field's own validator fails.
  expect(onSubmitFailed).toHaveBeenLastCalledWith(['contact.mail']);
  type('Mail', 'no');
  // Real timers run here and nothing waits for the 300 ms, so submitting has to write the pending
  // text first. Otherwise this would report "contact.mail" again.
  send();
  expect(onSubmitFailed).toHaveBeenLastCalledWith(['contact']);
  expect(screen.getByRole('alert').textContent).toBe('agree');
  type('Mail', 'a@b.example');
  send();
  expect(onSubmit).toHaveBeenCalledWith({ mail: 'a@b.example' });
});
