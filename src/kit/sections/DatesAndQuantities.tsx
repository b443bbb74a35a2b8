/*
 * Shows the inputs for dates, times and measured quantities twice: first as an open form with
 * validation on, then as a disabled form with sample answers. Both forms are built from the same
 * list of questions, and the answers refer to that list by position.
 */
import { BodyText, Heading2 } from '@/ui';
import { type Question, QuestionForm } from '../QuestionForm';

/**
 * The order matters, because `answers` addresses the questions by index. A new question is best
 * added at the end; one inserted at the top would hand the temperature, now `question6`, to the
 * time picker.
 */
const questions: Question[] = [
  { text: 'When did your symptoms begin?', type: 'date', timeRange: 'pastonly' },
  { text: 'When will you travel?', type: 'date', timeRange: 'futureonly' },
  { text: 'At what time do you take your medicine?', type: 'time' },
  { text: 'When were you tested?', type: 'dateTime', timeRange: 'pastonly' },
  { text: 'Day of your appointment', type: 'datePicker' },
  { text: 'Time of your appointment', type: 'timePicker' },
  { text: 'What is your temperature?', type: 'temperature' },
  { text: 'How tall are you?', type: 'height' },
  { text: 'How much do you weigh?', type: 'weight' },
  { text: 'How often do you cough?', type: 'frequency' },
  { text: 'How much do you take?', type: 'dose' },
  { text: 'How long did it last?', type: 'duration' },
  { text: 'How far do you live?', type: 'unit', unit: { code: 'km', display: 'km' } },
  { text: 'How many steps a day?', type: 'quantity' },
  {
    text: 'How often do you exercise?',
    type: 'customDuration',
    options: ['week', 'month'].map((code) => ({ code, display: `per ${code}` })),
  },
  { text: 'When were you in hospital?', type: 'period', controlProps: { defaultDuration: 60 } },
  { text: 'When did you move here?', type: 'year' },
  { text: 'When was your last check-up?', type: 'yearMonth', timeRange: 'pastonly' },
  { text: 'When were you born?', type: 'yearMonthDay', timeRange: 'pastonly' },
  { text: 'What is your blood pressure?', type: 'bloodPressure' },
];

/**
 * The shape of an answer depends on the type of its question: a date is a string, a time is an
 * object with `value`. Questions left out here, such as `question1`, start without an answer in
 * the disabled form too. The temperature is unrounded, as a conversion from 100 °F gives it: (100
 * − 32) × 5 / 9.
 */
const answers = {
  question0: '2021/02/15',
  question2: { label: '09:30:00', value: { hours: 9, minutes: 30 } },
  question3: { date: '2021/02/15', time: { value: { hours: 19, minutes: 5 } } },
  question6: { value: 37.77777777777778, code: 'C' },
  question7: { value: 178, code: 'cm' },
  question8: { value: 70, code: 'kg' },
  question9: { value: 3, code: 'perDay' },
};

export default function DatesAndQuantities() {
  return (
    <section>
      <Heading2 text="Dates, times and quantities" />
      <QuestionForm name="kit-quantities" questions={questions} showValidation />
      <BodyText text="After the answers were sent" />
      <QuestionForm name="kit-sent-quantities" questions={questions} answers={answers} disabled />
    </section>
  );
}
