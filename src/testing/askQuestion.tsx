import { fireEvent, screen } from '@testing-library/react';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { LocalForm } from '@/core/forms';
import type { RawAnswer, RawQuestionnaireItem } from '@/fhir';
import { FormInput, type FormInputProps, questionInputProps } from '@/inputs';
import { AnswerConverter } from '@/questionnaire/answers';
import { QuestionItem } from '@/questionnaire/model';
import { renderInKit } from './renderInKit';

type Options = Partial<FormInputProps> & {
  locale?: string;
  stored?: RawAnswer[];
  /** Provides the contexts that the input needs and `renderInKit` does not have. */
  wrapper?: ComponentType<{ children: ReactNode }>;
};

/**
 * Renders the input of one question in a form. The returned `send` submits the form and returns the
 * answers as a response would hold them, or "refused" if the form is invalid.
 */
export function askQuestion(
  inputType: string,
  item: RawQuestionnaireItem = {},
  { locale, stored, wrapper: Wrapper = Fragment, ...props }: Options = {},
) {
  const question = new QuestionItem({ linkId: '1.2', text: 'Question', ...item });
  question.inputType = inputType;
  const initialValue = { answer: AnswerConverter.allFromFhir(question, stored) };
  let sent: RawAnswer[] | null | 'refused' = null;
  renderInKit(
    <Wrapper>
      <LocalForm
        name="visit"
        aria-label="Visit"
        initialValue={initialValue}
        onSubmit={(value) => {
          sent = AnswerConverter.allToFhir(question, (value as typeof initialValue).answer);
        }}
        onSubmitFailed={() => {
          sent = 'refused';
        }}
      >
        <FormInput {...questionInputProps(question)} {...props} model=".answer" />
      </LocalForm>
    </Wrapper>,
    { locale },
  );
  return {
    send: () => {
      fireEvent.submit(screen.getByRole('form', { name: 'Visit' }));
      return sent;
    },
  };
}

/** Changes the text of a field and moves the focus away from it. */
export function fillIn(name: string, text: string): void {
  const field = screen.getByRole('textbox', { name });
  fireEvent.change(field, { target: { value: text } });
  fireEvent.blur(field);
}
