/*
 * Tests blood pressure and BMI in a whole questionnaire, where answers depend on each other: two
 * pressures form one answer, and the BMI follows from the height and weight questions. The BMI
 * cases check the number, the advice, its place on the scale and when it appears during typing.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { joinPath, selectFormValue } from '@/core/forms';
import { HEIGHT_QUESTION_LINK_ID, WEIGHT_QUESTION_LINK_ID } from '@/fhir';
import { QNR_FORM_MODEL } from '@/questionnaireScreens';
import { answerQuestions } from '@/testing/answerQuestions';
import { fillIn } from '@/testing/fillIn';
import { controlQuestion } from '@/testing/questionItems';

test('a blood pressure shows "Required" once, and is sent when both pressures are in range', async () => {
  const { submit } = await answerQuestions([
    controlQuestion('q', 'bloodPressure', 'Pressure', { required: true }),
  ]);
  // The first "Required" is no error: it marks the question as one that must be answered.
  const errors = () =>
    screen
      .queryAllByText(/^Required$|is required|out of range/)
      .slice(1)
      .map(({ textContent }) => textContent);
  // With both fields empty, and then with just the systolic pressure given, there has to be a
  // single "Required", not one for each field.
  for (const systolic of ['', '120']) {
    await fillIn('Top Pressure (systolic)', systolic);
    expect(submit()).toBe('refused');
    await expect.poll(errors).toEqual(['Required']);
  }
  // Once both parts are given, the range error replaces "Required".
  await fillIn('Bottom Pressure (diastolic)', '150');
  expect(submit()).toBe('refused');
  expect(errors()).toEqual(['Diastolic pressure is out of range']);
  // Both pressures are sent as one text, "120/80".
  await fillIn('Bottom Pressure (diastolic)', '80');
  expect(submit()).toEqual({ q: [{ valueQuantity: { value: '120/80', unit: 'mmHg' } }] });
});

/**
 * The BMI is found through the link ids of height and weight, so these two questions need exactly
 * those ids.
 */
const bmiQuestions = [
  controlQuestion(HEIGHT_QUESTION_LINK_ID, 'height', 'Height'),
  controlQuestion(WEIGHT_QUESTION_LINK_ID, 'weight', 'Weight'),
  controlQuestion('bmi', 'BMI', 'BMI'),
];

// 5 ft 10 in is stored as 178 cm and 150 lbs as 68.04 kg, and 68.04 / 1.78² is 21.47, shown as
// 21.5.
test('the displayed BMI is calculated from the typed height and weight, and is not sent', async () => {
  const { submit } = await answerQuestions(bmiQuestions);
  await fillIn('feet', '5');
  await fillIn('inches', '10');
  // A height alone gives no BMI yet.
  await screen.findByText('Enter your height and weight to see your BMI');
  await fillIn('Weight', '150');
  expect(submit()).not.toHaveProperty('bmi');
  screen.getByText('21.5');
});

// With 152 cm the BMI would be 30.3, but the user is still typing; moving on to the inches does
// not end that. Leaving the inches does: 70 / 1.75² is 22.9. In the last case 170 is typed as
// feet, and 5182 cm gives no BMI even after the field is left.
test.each([
  { keys: '5', centimetres: 152, bmi: undefined },
  { keys: '5{Tab}1', centimetres: 155, bmi: undefined },
  { keys: '5{Tab}9{Tab}', centimetres: 175, bmi: '22.9' },
  { keys: '170{Tab}{Tab}', centimetres: 5182, bmi: undefined },
])(
  'the height keys $keys and a weight of 70 kg give the BMI $bmi',
  async ({ keys, centimetres, bmi }) => {
    const stored = { [WEIGHT_QUESTION_LINK_ID]: [{ valueQuantity: { value: 70, unit: 'kg' } }] };
    const { store } = await answerQuestions(bmiQuestions, { stored });
    await userEvent.click(await screen.findByRole('textbox', { name: 'feet' }));
    await userEvent.keyboard(keys);
    // Waits for the stored height first, so that a missing BMI cannot just mean that the keys have
    // not arrived.
    const height = joinPath(QNR_FORM_MODEL, HEIGHT_QUESTION_LINK_ID, 'value');
    await expect.poll(() => selectFormValue(store.getState(), height)).toBe(centimetres);
    await screen.findByText(bmi ? /Normal Weight/ : 'Enter your height and weight to see your BMI');
    expect(screen.queryByText(/^\d+\.\d$/)?.textContent).toBe(bmi);
  },
);

// The scale runs from 10 to 40, and values beyond it stop at the ends. The place comes from the
// unrounded BMI, (18.46 − 10) / 30 = 28.2%, but the advice from the rounded one: 18.46 counts as
// 18.5, which is normal.
test.each([
  { kg: 9.6, marker: '< 10', left: 0, advice: /Underweight category. Visit/ },
  { kg: 18.46, marker: '18.5', left: 28.2, advice: /Normal Weight/ },
  { kg: 24.96, marker: '25.0', left: 49.87, advice: /Overweight/ },
  { kg: 34.9, marker: '34.9', left: 83, advice: /Obese category. Talk/ },
  { kg: 52, marker: '> 40', left: 100, advice: /Obese category. Visit/ },
])('the BMI $kg is shown as $marker on the scale', async ({ kg, marker, left, advice }) => {
  // At 100 cm the BMI equals the weight in kilograms.
  const stored = {
    [HEIGHT_QUESTION_LINK_ID]: [{ valueQuantity: { value: 100, unit: 'cm' } }],
    [WEIGHT_QUESTION_LINK_ID]: [{ valueQuantity: { value: kg, unit: 'kg' } }],
  };
  await answerQuestions(bmiQuestions, { stored });
  // `parseFloat` drops the CSS unit, and `toBeCloseTo` compares to two decimals.
  expect(Number.parseFloat((await screen.findByText(marker)).style.left)).toBeCloseTo(left);
  await expect.poll(() => document.body.textContent).toMatch(advice);
});
