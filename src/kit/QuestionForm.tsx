/*
 * Renders a list of questions as one local form and binds each to an answer by its position.
 */
import type { ComponentProps } from 'react';
import { LocalForm } from '@/core/forms';
import { LabelledQuestionInput } from '@/inputs';

export type Question = Omit<ComponentProps<typeof LabelledQuestionInput>, 'model'> & {
  text: string;
};

type Props = Pick<Question, 'showValidation' | 'disabled'> & {
  name: string;
  questions: Question[];
  /** Initial answers, with the keys `question0`, `question1` and so on. */
  answers?: object;
};

/**
 * `settings` is spread after the question, so a form's `disabled` overrides the question's own.
 * Question texts serve as React keys and must differ within a form.
 */
export function QuestionForm({ name, questions, answers, ...settings }: Props) {
  return (
    <LocalForm name={name} initialValue={answers}>
      {questions.map((question, index) => (
        <LabelledQuestionInput
          key={question.text}
          {...question}
          {...settings}
          model={`.question${index}`}
          required
        />
      ))}
    </LocalForm>
  );
}
