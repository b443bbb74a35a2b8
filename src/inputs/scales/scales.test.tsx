/*
 * Tests the scale inputs through whole questionnaires: a question is rendered, operated as a user
 * would, and the submitted answers are compared. The inputs load on demand, so the tests wait for
 * the first element with a `find` query before they act.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { MAX_VALUE_EXT_URL, MIN_VALUE_EXT_URL } from '@/fhir';
import { answerQuestions, presentations } from '@/testing/answerQuestions';
import { controlQuestion } from '@/testing/questionItems';
import { PAIN_SCALE_SYSTEM } from './painScaleFaces';

/**
 * The id 'q' is the key under which the submitted answers are expected.
 */
const ask = (type: string, settings = {}) => [controlQuestion('q', type, 'Question', settings)];

/**
 * Eleven options with the codes "0" to "10", so index and code agree.
 */
const painOptions = Array.from({ length: 11 }, (_, score) => ({
  valueCoding: { system: PAIN_SCALE_SYSTEM, code: String(score), display: String(score) },
}));

/**
 * Waiting for the slider comes first, because the ticks are queried synchronously and do not exist
 * before it has loaded.
 */
async function clickTick(index: number) {
  await screen.findByRole('slider', { name: /^Question/ });
  fireEvent.click(document.querySelectorAll('[data-tick]')[index] as Element);
}

// This test must be the first, while the code of the rating input is not loaded yet.
test.each(presentations)(
  'the %s presentation cannot be submitted while the code of a required input is loading',
  async (presentation) => {
    const { submit } = await answerQuestions(ask('rating', { required: true }), { presentation });
    expect(submit()).toBe('refused');
  },
);

// The first tick is the minimum, and in the pain scale that is 0. The click must still count as an
// answer, so a falsy value must not be taken for a missing one.
test.each([
  { type: 'painScale', extension: [], sent: 0 },
  {
    type: 'numericSlider',
    extension: [
      { url: MIN_VALUE_EXT_URL, valueInteger: 1 },
      { url: MAX_VALUE_EXT_URL, valueInteger: 5 },
    ],
    sent: 1,
  },
])('clicking the first tick of a required $type sends $sent', async ({ type, extension, sent }) => {
  const { submit } = await answerQuestions(ask(type, { required: true, extension }));
  await screen.findByText('?');
  const slider = screen.getByRole('slider', { description: 'No answer yet' });
  await clickTick(0);
  // The hint "No answer yet" goes away once the slider has a value.
  await waitFor(() => expect(slider.getAttribute('aria-describedby')).toBeFalsy());
  expect(submit()).toEqual({ q: [{ valueInteger: sent }] });
});

// The panel shows level 0 from the start, yet nothing is submitted until a position is chosen.
// Both a tick and a label can choose one.
test('a slider with pain-scale codes shows the face of the selected position', async () => {
  const { submit } = await answerQuestions(ask('slider', { option: painOptions }));
  await screen.findByText('No Pain - 0/10');
  expect(submit()).toEqual({});
  await clickTick(5);
  screen.getByText('Moderate Pain - 5/10');
  fireEvent.click(screen.getByText('Severe Pain'));
  expect(submit()).toEqual({ q: [{ valueCoding: { code: '10', display: '10' } }] });
});

// A tick and a label take different paths to the answer, so both are tried.
test('a read-only slider keeps its answer', async () => {
  const stored = { q: [{ valueCoding: { code: '2', display: '2' } }] };
  await answerQuestions(ask('slider', { option: painOptions }), { stored, readOnly: true });
  await clickTick(5);
  fireEvent.click(screen.getByText('Severe Pain'));
  screen.getByText('Mild Pain - 2/10');
});

// Taking away from an empty counter gives the answer 0, which satisfies the required question.
test('the counter does not go below 0, and counts taps that are faster than its debounce', async () => {
  const { submit } = await answerQuestions(ask('buttonizedCounter', { required: true }));
  fireEvent.click(await screen.findByRole('button', { name: 'Take one away' }));
  expect(submit()).toEqual({ q: [{ valueQuantity: { value: 0 } }] });
  // The taps are 250 ms apart, and each must build on the one before to reach 3.
  for (let taps = 0; taps < 3; taps += 1) {
    fireEvent.click(screen.getByRole('button', { name: 'Add one' }));
    await new Promise((resolve) => setTimeout(resolve, 250));
  }
  await waitFor(() => expect(submit()).toEqual({ q: [{ valueQuantity: { value: 3 } }] }));
});

// The moderate face submits its score as a string, the rating submits an integer.
test.each([
  { type: 'sfps', name: 'moderate pain', sent: { valueString: '7' } },
  { type: 'rating', name: '4 out of 5', sent: { valueInteger: 4 } },
])('choosing $name in the $type input sends $sent', async ({ type, name, sent }) => {
  const { submit } = await answerQuestions(ask(type));
  fireEvent.click(await screen.findByRole('radio', { name }));
  expect(submit()).toEqual({ q: [sent] });
});
