/*
 * Tests the question inputs from the outside: the tests render a question or a small form, act as
 * a user would and compare the answer that is sent or the errors that are shown. Many of them run
 * over a table of types, so that inputs of different kinds are held to the same rules. The last
 * ones check the lists of options and countries directly.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { flushPendingChanges, LocalForm } from '@/core/forms';
import { AnswerConverter, buildSampleAnswer } from '@/questionnaire/answers';
import { FREQUENCY_OPTIONS, InputTypes, QuestionItem } from '@/questionnaire/model';
import { askQuestion, fillIn } from '@/testing/askQuestion';
import { renderInKit } from '@/testing/renderInKit';
import { countryList, FormInput, LabelledQuestionInput } from './index';
import { findInput } from './inputsByType';
import { sanitizeCodeOptions } from './sanitizeCodeOptions';

/**
 * Gives options such as { code: 'mild', display: 'Mild' }, for the types that need something to
 * choose from.
 */
const option = ['Mild', 'Severe'].map((display) => ({
  valueCoding: { code: display.toLowerCase(), display },
}));

// `typed` holds successive entries, so the rows that end with an empty one cover clearing a field,
// which must send null and not 0. A string loses its outer spaces while a text keeps its line
// break, and a decimal may be typed with a comma.
test.each([
  { type: 'string', typed: ['  warm '], sent: [{ valueString: 'warm' }] },
  { type: 'text', typed: ['warm\n'], sent: [{ valueString: 'warm\n' }] },
  { type: 'integer', typed: ['12'], sent: [{ valueInteger: 12 }] },
  { type: 'integer', typed: ['12', ''], sent: null },
  { type: 'decimal', typed: ['1,5'], sent: [{ valueDecimal: 1.5 }] },
  { type: 'decimal', typed: ['1.5', ''], sent: null },
])('the $type input sends $sent after the user has typed $typed', ({ type, typed, sent }) => {
  const { send } = askQuestion(type, {});
  for (const text of typed) fillIn('Question', text);
  expect(send()).toEqual(sent);
});

test('a boolean question sends yes or no, and calls onChange when the user confirms the stored answer', () => {
  const onChange = vi.fn();
  const stored = [{ valueBoolean: false }];
  const { send } = askQuestion('boolean', {}, { stored, onChange, confirmationRequired: true });
  fireEvent.click(screen.getByRole('radio', { name: 'No' }));
  // The callback gets the bare boolean, whereas the answer that is sent wraps it in
  // `valueBoolean`.
  expect(onChange).toHaveBeenCalledWith(false);
  fireEvent.click(screen.getByRole('radio', { name: 'Yes' }));
  expect(send()).toEqual([{ valueBoolean: true }]);
});

test.each(['string', 'text', 'decimal', 'boolean', 'radio', 'choice', 'open-checkbox'])(
  'a disabled input of the type %s has no enabled control',
  (type) => {
    askQuestion(type, { option }, { disabled: true });
    const controls = document.querySelectorAll('input, textarea, select, button');
    // Without this check the next one would also pass if the input rendered no controls at all.
    expect(controls.length).toBeGreaterThan(0);
    // `:disabled` also matches controls that are disabled through a surrounding fieldset, which
    // the `disabled` attribute alone would not show.
    expect([...controls].filter((control) => !control.matches(':disabled'))).toEqual([]);
  },
);

test('findInput returns an input for every type except "linked", which only shows other questions', () => {
  expect(InputTypes.filter((type) => !findInput(type))).toEqual(['linked']);
});

test.each(InputTypes)('an untouched answer of the type %s is sent unchanged', (type) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const question = new QuestionItem({ option });
  question.inputType = type;
  // The sample is converted to the form's own shape and back first. The comparison at the end then
  // shows only what the input changed, not what the conversion normalises.
  const held = AnswerConverter.allFromFhir(question, buildSampleAnswer(question));
  const stored = AnswerConverter.allToFhir(question, held);
  // If the conversion gives null, the question starts without a stored answer and has to send null
  // as well.
  const { send } = askQuestion(type, { option }, { stored: stored ?? undefined });
  expect(send()).toEqual(stored);
});

test('LabelledQuestionInput describes its field with custom or default errors once showValidation is set', () => {
  // A function, so that the second render differs from the first only in `showValidation` and the
  // form keeps its state. "old" is no integer and the name is missing, which makes both fields
  // invalid from the start.
  const fields = (showValidation: boolean) => (
    <LocalForm name="visit" initialValue={{ age: 'old' }}>
      <LabelledQuestionInput
        text="Name"
        type="string"
        model=".name"
        required
        messages={{ required: 'Tell us your name' }}
        showValidation={showValidation}
      />
      <LabelledQuestionInput
        text="Age"
        type="integer"
        model=".age"
        showValidation={showValidation}
      />
    </LocalForm>
  );
  const { rerender } = renderInKit(fields(false));
  expect(screen.queryByText('Invalid number')).toBeNull();

  rerender(fields(true));
  // Finds the error through `aria-describedby`, which proves that the message is tied to its field
  // and not merely on the page. It returns undefined when the field points to no existing element.
  const errorsOf = (name: string) => {
    const ids = screen.getByRole('textbox', { name }).getAttribute('aria-describedby');
    return document.getElementById(ids ?? '')?.textContent;
  };
  expect(errorsOf('Name')).toBe('Tell us your name');
  expect(errorsOf('Age')).toBe('Invalid number');

  fireEvent.change(screen.getByRole('textbox', { name: 'Age' }), { target: { value: '42' } });
  // Applies the change the form may still be holding back. Inside `act`, React has also rendered
  // the result before the error is read again.
  act(flushPendingChanges);
  expect(errorsOf('Age')).toBeUndefined();
});

test('the parts of a nested question have their own inputs and errors, and are sent as one answer', async () => {
  const { send } = askQuestion(
    'question',
    {
      item: [
        { linkId: '1.2.1', type: 'string', text: 'Place', required: true },
        { linkId: '1.2.2', type: 'string', text: 'Others there', repeats: true },
      ],
    },
    { showValidation: true },
  );
  // Only "Place" is required, so the empty optional part must not add a second message.
  expect(await screen.findAllByText('This field is required')).toHaveLength(1);
  for (const [name, value] of Object.entries({ Place: 'Harbour', 'Others there': 'Ana' })) {
    fillIn(name, value);
  }
  expect(send()).toMatchObject([
    {
      item: [
        { linkId: '1.2.1.0', answer: [{ valueString: 'Harbour' }] },
        { linkId: '1.2.2.0', answer: [{ valueString: 'Ana' }] },
      ],
    },
  ]);
  expect(screen.queryByText('This field is required')).toBeNull();
});

test('an unknown input type is shown and logged as an error', () => {
  const type = 'slider2';
  // Replaces `console.error`, so the expected message can be checked without being printed.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  renderInKit(
    <LocalForm name="visit">
      <FormInput type={type} model=".answer" />
    </LocalForm>,
  );
  expect(screen.getByText('Unknown input type slider2')).toBeTruthy();
  expect(log).toHaveBeenCalledWith(expect.stringContaining(`"${type}"`));
});

// The second row shows that case is ignored and that the order comes from the full list, not from
// the question. In the third row no code is known, so all options are offered and one warning is
// logged.
test.each([
  { listed: undefined, offered: 'per hour, per day, per week, per month, per year' },
  { listed: ['perweek', 'PERDAY'], offered: 'per day, per week' },
  { listed: ['fortnightly'], offered: 'per hour, per day, per week, per month, per year' },
])('sanitizeCodeOptions offers $offered if the question lists $listed', ({ listed, offered }) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const options = listed?.map((code) => ({ code }));
  const names = sanitizeCodeOptions(FREQUENCY_OPTIONS, options, '.dose').map((o) => o.display);
  expect(names.join(', ')).toBe(offered);
  expect(warn).toHaveBeenCalledTimes(listed?.[0] === 'fortnightly' ? 1 : 0);
});

test('the country list has every country once', () => {
  expect(new Set(countryList.map(({ code }) => code)).size).toBe(249);
  // The second place shows that Å is sorted with A. A plain comparison of character codes would
  // put it after Z.
  expect(countryList[1]).toEqual({ code: 'AX', display: 'Åland Islands' });
});
