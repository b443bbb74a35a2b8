/*
 * Renders one question inside a form of its own and returns a reader for its answer in FHIR form.
 * The stored answers are converted into the form's initial value, `HeldAnswer` copies the current
 * value out of the form, and `answers` converts that copy back.
 */
import { act } from '@testing-library/react';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { flushPendingChanges, LocalForm, useFieldValue } from '../core/forms';
import type { RawAnswer, RawQuestionnaireItem } from '../fhir';
import { AnswerConverter } from '../questionnaire/answers';
import { QuestionItem } from '../questionnaire/model';
import { renderInKit } from '../ui/testing';
import { FormInput, type FormInputProps, questionInputProps } from './index';

type Options = Partial<FormInputProps> & {
  locale?: string;
  stored?: RawAnswer[];
  /** Provides what the input needs beside the kit. */
  wrapper?: ComponentType<{ children: ReactNode }>;
};

function HeldAnswer({ read }: { read: (answer: unknown) => void }) {
  // This runs during rendering, so `held` is as recent as the last render of this component.
  read(useFieldValue('.answer'));
  return null;
}

/** For tests: asks one question of a questionnaire, and tells what a response would hold. */
export function askQuestion(
  inputType: string,
  item: RawQuestionnaireItem,
  { locale, stored, wrapper: Wrapper = Fragment, ...props }: Options = {},
) {
  // `item` is spread last, so a test can replace the default `linkId` and `text`.
  const question = new QuestionItem({ linkId: '1.2', text: 'Question', ...item });
  question.inputType = inputType;
  const initialValue = { answer: AnswerConverter.allFromFhir(question, stored) };
  let held: unknown;
  renderInKit(
    <Wrapper>
      <LocalForm name="visit" initialValue={initialValue}>
        <FormInput {...questionInputProps(question)} {...props} model=".answer" />
        <HeldAnswer
          read={(answer) => {
            held = answer;
          }}
        />
      </LocalForm>
    </Wrapper>,
    { locale },
  );
  return {
    answers: () => {
      // Typed inputs are debounced. Flushing inside `act` lets `HeldAnswer` render the last change
      // before `held` is read.
      act(flushPendingChanges);
      return AnswerConverter.allToFhir(question, held);
    },
  };
}
