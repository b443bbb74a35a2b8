/*
 * Renders small questionnaires and checks what a person would see, and in one test also what the
 * store holds. `open` puts the given items on one page, and the tests then act through roles and
 * visible names. `fever` and `days` are shared between tests: `days` is asked while `fever` is
 * answered with true, so pressing "Yes" or "No" switches it on and off.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { selectFormValue } from '@/core/forms';
import {
  ITEM_CONFIG_EXT_URL,
  ITEM_CONTROL_EXT_URL,
  LINKED_QUESTION_EXT_URL,
  type RawQuestionnaireItem,
} from '@/fhir';
import { toJS } from '@/questionnaire/model';
import { openSinglePage } from '@/testing/renderQuestionnaire';
import { QNR_FORM_MODEL } from '../slice/questionnaireResponseForms';

/**
 * The wrapping group has no text, so `QuestionRenderer` would render nothing for the group itself.
 */
const open = (...item: RawQuestionnaireItem[]) =>
  openSinglePage({ item: [{ linkId: 'page', type: 'group', item }] });

const fever: RawQuestionnaireItem = { linkId: 'fever', type: 'boolean', text: 'Fever?' };
const days: RawQuestionnaireItem = {
  linkId: 'days',
  type: 'string',
  text: 'Since when?',
  enableWhen: [{ question: 'fever', answerBoolean: true }],
};
/**
 * `getByRole` throws unless exactly one element matches, so a test that uses this can have just
 * one yes/no question on the page.
 */
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));

test('a question disappears when its condition is no longer met, and reappears with its answer', async () => {
  open(fever, days);
  expect(screen.queryByText('Since when?')).toBeNull();
  choose('Yes');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Monday' } });
  choose('No');
  // `Collapse` unmounts the question after its closing transition has ended, so the disappearance
  // must be awaited. Appearing needs no wait, because the content is mounted as soon as `visible`
  // is true.
  await waitFor(() => expect(screen.queryByText('Since when?')).toBeNull());
  choose('Yes');
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Monday');
});

test('a disabled group hides the questions nested in it', async () => {
  const place = { linkId: 'place', type: 'string', text: 'Where were you?' };
  // `inner` has neither a text nor a condition, so `place` can be hidden here only through the
  // condition of `trip`, two levels above it.
  const inner = { linkId: 'inner', type: 'group', item: [place] };
  const { enableWhen } = days;
  open(fever, { linkId: 'trip', type: 'group', text: 'Your trip', enableWhen, item: [inner] });
  expect(screen.queryByText('Where were you?')).toBeNull();
  choose('Yes');
  expect(screen.getByText('Where were you?')).toBeTruthy();
});

test('an item that repeats other questions is visible while one of them is enabled', () => {
  // No item has the link id `unknown`. The lookup gives undefined for it, which `LinkedQuestions`
  // skips.
  const extension = [{ url: LINKED_QUESTION_EXT_URL, valueString: 'days,unknown' }];
  open(fever, days, { linkId: 'again', type: 'display', text: 'Once more', extension });
  expect(screen.queryByText('Once more')).toBeNull();
  choose('Yes');
  expect(screen.getByText('Once more')).toBeTruthy();
  // One match is the question in its own place, the other is the copy inside `again`.
  expect(screen.getAllByText('Since when?')).toHaveLength(2);
});

test('pressing suggested options adds them as answers, the first one in the empty entry', () => {
  const { store } = open({
    linkId: 'visitors',
    type: 'question',
    repeats: true,
    text: 'Who came?',
    option: [{ valueCoding: { display: 'Nurse' } }, { valueCoding: { display: 'Doctor' } }],
    item: [{ linkId: 'who', type: 'string', text: 'Who?' }],
  });
  // The buttons are pressed in the reverse order of the options, so the expected result proves
  // that answers follow the presses. `toMatchObject` also compares the array's length, so a
  // leftover empty entry would fail the test.
  for (const name of ['Doctor', 'Nurse']) fireEvent.click(screen.getByRole('button', { name }));
  const visitors = toJS(selectFormValue(store.getState(), `${QNR_FORM_MODEL}.visitors`)) ?? {};
  expect(Object.values(visitors)).toMatchObject([
    { value: { who: 'Doctor' } },
    { value: { who: 'Nurse' } },
  ]);
});

test('a repeating dose question renders without suggestions, because its options are units', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  open({
    linkId: 'dose',
    type: 'quantity',
    repeats: true,
    text: 'Which dose?',
    extension: [{ url: ITEM_CONTROL_EXT_URL, valueString: 'dose' }],
    option: [{ valueCoding: { code: 'mg', display: 'mg' } }],
  });
  expect(screen.getByText('Which dose?')).toBeTruthy();
});

test.each([
  { styles: ['warning'], notice: 'Call us' },
  { styles: ['information', 'layout-card'], notice: 'Call us' },
  { styles: ['layout-card'], notice: undefined },
])('a display item with the styles $styles has the alert text $notice', ({ styles, notice }) => {
  const extension = [{ url: ITEM_CONFIG_EXT_URL, valueObject: { 'question-style': styles } }];
  open({ linkId: 'call', type: 'display', text: 'Call us', required: true, extension });
  // A display item has no input, so its `required` has no effect.
  expect(screen.getByText('Call us')).toBeTruthy();
  expect(screen.queryByText('Required')).toBeNull();
  // Without a notice style no element has the role `alert`, so the optional chain gives undefined,
  // as the third row expects.
  expect(screen.queryByRole('alert')?.textContent).toBe(notice);
});
