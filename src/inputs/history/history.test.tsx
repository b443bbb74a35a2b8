/*
 * Exercises the `procedure` and `specialistWithType` inputs through a questionnaire with the
 * single question `q`. Each test fills in fields by their visible labels and then calls `submit`,
 * which gives either the string 'refused' or the response keyed by question id. Members of a
 * composite answer are compared by position, so reordering an input's fields breaks these
 * expectations.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ITEM_CONFIG_EXT_URL } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { choose, fillIn } from '@/testing/fillIn';
import { controlQuestion } from '@/testing/questionItems';

/**
 * Without a `procedureType` the extension list is empty, so the input falls back to its own
 * default, which shows an "Any problems" question.
 */
const askProcedure = (procedureType?: string) => [
  controlQuestion('q', 'procedure', 'Operation', {
    required: true,
    extension: procedureType ? [{ url: ITEM_CONFIG_EXT_URL, valueObject: { procedureType } }] : [],
  }),
];

/**
 * Waits for the radio group to appear, then searches for the radio only inside it, since "Yes" and
 * "No" can occur in several groups at once.
 */
const answer = async (question: RegExp, name: string) =>
  fireEvent.click(
    within(await screen.findByRole('radiogroup', { name: question })).getByRole('radio', { name }),
  );

/**
 * Holds only the code, because `toMatchObject` ignores further properties of the coding.
 */
const problem = (code: string) => ({ answer: [{ valueCoding: { code } }] });

test('a yes to anesthesia problems requires choosing a problem, and a later no replaces that problem in the response', async () => {
  const { submit } = await answerQuestions(askProcedure());
  await fillIn('Operation or Procedure', 'Appendix');
  await answer(/Any problems/, 'Yes');
  expect(submit()).toBe('refused');
  screen.getByText('Please select an option');
  fireEvent.click(screen.getByRole('checkbox', { name: 'Rash' }));
  // An empty object matches any member, but the array length must still be four, with the problem
  // in second place.
  expect(submit()).toMatchObject({ q: [{ item: [{}, problem('rash'), {}, {}] }] });

  await answer(/Any problems/, 'No');
  expect(submit()).toMatchObject({
    q: [{ item: [{}, problem('no problems with anesthesia'), {}, {}] }],
  });
  // The "No" replaced the problem only in the response: the input still remembers the ticked box
  // and restores it here.
  await answer(/Any problems/, 'Yes');
  expect(screen.getByRole('checkbox', { name: 'Rash' })).toHaveProperty('checked', true);
});

test('an optional procedure requires choosing a problem after a yes to anesthesia problems', async () => {
  const { submit } = await answerQuestions([controlQuestion('q', 'procedure', 'Operation')]);
  await fillIn('Operation or Procedure', 'Appendix');
  // The procedure's name alone is enough as long as the yes/no question is unanswered.
  expect(submit()).not.toBe('refused');
  await answer(/Any problems/, 'Yes');
  expect(submit()).toBe('refused');
  screen.getByText('Please select an option');
});

test.each([
  { procedureType: 'none', count: 0 },
  { procedureType: 'other', count: 1 },
  { procedureType: 'evch', count: 2 },
])('procedure $procedureType requires $count yes/no answers', async ({ procedureType, count }) => {
  const { submit } = await answerQuestions(askProcedure(procedureType));
  await fillIn('Operation or Procedure', 'Appendix');
  expect(submit() === 'refused').toBe(count > 0);
  // `queryAllByRole` returns an empty array instead of throwing, which the row with a count of 0
  // needs.
  expect(screen.queryAllByRole('radiogroup')).toHaveLength(count);
  // The first "Required" is the mark beside the question itself.
  expect(screen.getAllByText('Required').slice(1)).toHaveLength(count);
});

test('the specialistWithType input requires a name, and sends it with the year and the type', async () => {
  const { submit } = await answerQuestions([
    controlQuestion('q', 'specialistWithType', 'Doctor', { required: true }),
  ]);
  await choose('Year last visited', '2019');
  await fillIn('Type of specialist', 'Cardiologist');
  expect(submit()).toBe('refused');
  await fillIn('Doctor/Specialist Name', 'Dr. Roy');
  // The second field was left empty, so its answer is null, yet it keeps its place between the
  // name and the year.
  const answers = [
    [{ valueString: 'Dr. Roy' }],
    null,
    [{ valueDate: '2019' }],
    [{ valueString: 'Cardiologist' }],
  ];
  expect(submit()).toEqual({ q: [{ item: answers.map((given) => ({ answer: given })) }] });
});
