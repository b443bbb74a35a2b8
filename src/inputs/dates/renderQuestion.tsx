/*
 * Renders a single question in a form of its own, so that a test can fill it in, submit it and
 * compare the result. The stored answer is converted from FHIR into the form's value and converted
 * back on submit. The outcome is kept in a variable, which send returns after submitting.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { LocalForm } from '../../core/forms';
import type { RawAnswer } from '../../fhir';
import { AnswerConverter } from '../../questionnaire/answers';
import { QuestionItem } from '../../questionnaire/model';
import { renderInKit } from '../../ui/testing';
import { LabelledQuestionInput } from '../index';

type Question = Omit<ComponentProps<typeof LabelledQuestionInput>, 'model'>;

/** For tests: asks one question, and tells what a response would hold once the form is sent. */
export function renderQuestion(
  question: Question,
  { locale = 'en', stored = {} as RawAnswer } = {},
) {
  const item = new QuestionItem({ linkId: 'question' });
  // Both conversions below receive this item, so the type must be set before the first of them.
  item.inputType = question.type;
  const initialValue = { answer: AnswerConverter.fromFhir(item, stored) };
  let sent: RawAnswer | null | 'refused' = null;
  renderInKit(
    <LocalForm
      name="visit"
      aria-label="Visit"
      initialValue={initialValue}
      onSubmit={(value) => {
        sent = AnswerConverter.toFhir(item, (value as typeof initialValue).answer);
      }}
      onSubmitFailed={() => {
        sent = 'refused';
      }}
    >
      <LabelledQuestionInput {...question} model=".answer" text="Question" />
    </LocalForm>,
    { locale },
  );
  return {
    send: () => {
      // Each call submits again, and the result is read right after the event, so the submit
      // handlers must have run by then.
      fireEvent.submit(screen.getByRole('form', { name: 'Visit' }));
      return sent;
    },
  };
}

/** Types into a field and leaves it. */
export function fillIn(name: string, text: string): void {
  const field = screen.getByRole('textbox', { name });
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
}
