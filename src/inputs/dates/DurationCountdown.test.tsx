/*
 * Tests the countdown as part of a whole questionnaire, where one question holds the duration, a
 * second shows the countdown and a hidden third receives the elapsed time. The first test replaces
 * the clock to check the display and the submitted answer. The second checks that a read-only form
 * gets no elapsed time.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { selectFormValue } from '@/core/forms';
import {
  HIDDEN_QUESTION_EXT_URL,
  LINKED_DURATION_EXT_URL,
  LINKED_ELAPSED_TIME_EXT_URL,
} from '@/fhir';
import { QNR_FORM_MODEL } from '@/questionnaireScreens';
import { answerQuestions } from '@/testing/answerQuestions';
import { controlQuestion, options } from '@/testing/questionItems';

const option = options({ minutes: 'minutes' });
/**
 * The countdown finds its two partners through the extensions, whose values are the link ids
 * `length` and `elapsed`.
 */
const questions = [
  controlQuestion('length', 'duration', 'Length', { option }),
  controlQuestion('countdown', 'durationCountdown', 'Left', {
    extension: [
      { url: LINKED_DURATION_EXT_URL, valueString: 'length' },
      { url: LINKED_ELAPSED_TIME_EXT_URL, valueString: 'elapsed' },
    ],
  }),
  controlQuestion('elapsed', 'duration', 'Elapsed', {
    option,
    extension: [{ url: HIDDEN_QUESTION_EXT_URL, valueBoolean: true }],
  }),
];
const stored = { length: [{ valueQuantity: { value: 5, unit: 'minutes' } }] };

// Runs even after a failed test, so a fake clock cannot leak into the next one.
afterEach(() => vi.useRealTimers());

test('a new duration restarts the countdown, which runs past zero and sends the elapsed time', async () => {
  const { submit } = await answerQuestions(questions, { stored });
  await screen.findByRole('timer');
  // Real timers are needed up to here, because `findByRole` waits with them. The change below
  // remounts the countdown, so its start time comes from the fake clock.
  vi.useFakeTimers();
  fireEvent.change(screen.getByDisplayValue('5'), { target: { value: '1' } });
  submit();
  expect(screen.getByRole('timer').textContent).toBe('1:00');
  // Moves the clock without running the timers, as on a sleeping phone.
  vi.setSystemTime(Date.now() + 60_000);
  // One tick now sees 60 + 1 = 61 seconds of a one-minute countdown: one second over, and 61 / 60
  // = 1.02 minutes elapsed.
  act(() => vi.advanceTimersByTime(1000));
  expect(screen.getByRole('timer').textContent).toBe('-0:01');
  expect(submit()).toMatchObject({
    elapsed: [{ valueQuantity: { value: 1.02, unit: 'minutes' } }],
  });
});

test('a read-only countdown does not write the elapsed time to the form', async () => {
  const { store } = await answerQuestions(questions, { stored, readOnly: true });
  await screen.findByRole('timer');
  // Shows that the stored answers have reached the form, so the missing elapsed time below is not
  // just an empty form.
  expect(selectFormValue(store.getState(), `${QNR_FORM_MODEL}.length.value`)).toBe(5);
  expect(selectFormValue(store.getState(), `${QNR_FORM_MODEL}.elapsed.value`)).toBeUndefined();
});
